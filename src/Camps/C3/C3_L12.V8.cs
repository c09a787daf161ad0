/*
 * Runs a listening quiz of ten riddles in which the answer is tapped in the picture, and after
 * each one Fox's bed turns up somewhere new. Awake draws a candidate together with its tappable
 * spot, and the spot's name is what a riddle's answer is matched with. V8 lists the riddles with
 * their scenes and follow-up pictures, and HisTurn is the closing picture, where the owl has the
 * bed. FoxInBed and Grass also serve the other activities of the class, so a change to them is
 * seen there too.
 */
namespace Kestova.Camps;

// Whoever is awake plays with Fox's bed. He sleeps in it until the morning.
public sealed partial class C3_L12
{
    /// <summary>
    /// The height of the ground for those who stand on it; y grows upwards. Things placed beside
    /// them by plain numbers, such as the strawberry at -110, don't follow when this changes.
    /// </summary>
    const float Grass = -380;

    /// <summary>
    /// The y is where the bed stands, so the bed can also be put on a cake, on the moon or under a
    /// flying owl.
    /// </summary>
    static Node FoxInBed(float x, float size, float y = Grass) => Friend("fox", x, Pose.SleepInBed, size, y).AtIt();

    /// <summary>
    /// The curve is 560 long and starts at its left end, so taking off 280 puts its middle at x.
    /// </summary>
    static Node Twig(float x, float y) => Stroke("M 0 0 C 160 -30 360 20 560 -10", 40, "#6E5A8A", "#43386A").At(x - 280, y);

    /// <summary>Somebody of the night. The bat hangs from a branch, and the owl may sit on one.</summary>
    static Node Awake(string who, float x, float size, float up = 0)
    {
        // Moon, dream and bat have fixed heights. For the rest this is the middle of the spot:
        // half its height, 220 * size, above the feet. An owl of size 1.3 with up 240 gets -380 +
        // 240 + 286 = 146.
        var y = who switch { "moon" => 170f, "dream" => 130, "bat" => 200, _ => Grass + up + size * 220 };
        // The owl is the one whose picture follows up, so leave it at 0 for others, or their spot
        // will part from their picture. Her twig is moved 60 outwards, towards the nearer side:
        // for an owl at -640 its middle is at -700. With up at 0 she stands on the grass and has
        // no twig. Any name not listed here is drawn as a picture of that name.
        return Spot(who, x, y, 420 * size, 440 * size, who switch
        {
            "owl" => AsOne(up > 0 ? Twig(x + 60 * MathF.Sign(x), Grass + up) : null, Friend(Owl, x, Pose.Stand, size, Grass + up)),
            "hedgehog" => Friend(Hedgehog, x, Pose.Stand, size, Grass),
            "bat" => AsOne(Branch(440), UpsideDown(Bat, x, 420, Pose.Stand, size * .8f)),
            "moon" => Pic("🌕", x, y, 420 * size),
            "dream" => Pic("cake in a cloud", x, y, 500 * size),
            _ => Pic(who, x, Grass + 190 * size, 430 * size),
        });
    }

    public Node V8()
    {
        // One constant feeds both the written and the spoken instruction, so the two can't drift
        // apart.
        const string line = "Shh! Who is awake? Listen, and tap.";
        // The pages are built in a lambda, when By calls for them. The riddles go in pairs: owl,
        // bat, hedgehog, moon, dream. The second string of a page is its answer and must equal a
        // name given to Awake on that page, or there is nothing right to tap. Then holds the
        // picture that follows. In the first flight the cords mirror each other about x 140, where
        // owl and bed are: 160 to either side at the top and 310 at the bottom. Keep those numbers
        // together if the bed moves.
        return WithCounter(By(new C3_L12_V8 { instructionText = line, instructionAudio = Spoken(line) }, () => AskOnPages(Place.Forest, "owl",
            new QuestionPage("I'm a bird, and I can see at night. Who am I?", "owl", View(Night(Place.Forest), 1.5f, 200, 60,
                Awake("hedgehog", -560, 1.25f), Awake("owl", 40, 1.3f)), "I'm carrying the bed, and Fox is still asleep!").Or(Spot("frog", 0, Friend("🐾🐸", 0, Pose.Stand, 1, Grass)))
                .Then(View(Night(Place.Night), 1.4f, 0, -200,
                    Pic("🌕", -560, 200, 420),
                    Group("flight", 0, 0, 0, 0,
                        Cord("#FFF0D0", 9, new(-20, 230), new(-170, -150)), Cord("#FFF0D0", 9, new(300, 230), new(450, -150)),
                        Friend("owl", 140, Pose.Fly, 1, 70).Floating(), FoxInBed(140, 1, -370)).Bobs(30, 40, .2f, .8f).Bobs(-30, 40, 1.6f, .8f))),
            new QuestionPage("Tu-whit, tu-whoo! Who am I?", "owl", View(Night(Place.CampSite), 1.4f, 0, 60,
                Awake("hedgehog", 60, 1.25f), Awake("owl", 640, 1.3f)), "Good morning, Fox! No, he's asleep.").Or(Spot("cat", 0, Friend("🐈", 0, Pose.Stand, 1.1f, Grass)))
                .Then(View(Night(Place.CampSite), 1.6f, -300, 60,
                    FoxInBed(-420, 1.15f), Friend("owl", 480, Pose.PlayTheTrumpet, 1.5f, Grass), Pic("🎶", 60, 230, 300).Comes(.2f))),
            new QuestionPage("She has wings, but she isn't a bird.", "bat", View(Night(Place.Garden), 1.5f, -200, 60,
                Awake("owl", -640, 1.3f, 240), Awake("bat", 80, 1.35f), Awake("hedgehog", 680, 1.25f)), "The bat is wearing a nightcap!").Or(Spot("cat", 0, Friend("🐈", 0, Pose.Stand, 1.1f, Grass)))
                .Then(View(Night(Place.Garden), 1.5f, 200, 60,
                    Pic("🌕", 330, 130, 760), Friend(Bat, 330, Pose.Fly, 1.6f, -130, wears: "nightcap"), FoxInBed(-420, 1.15f))),
            new QuestionPage("She's hanging by her feet.", "bat", View(Night(Place.Forest), 1.4f, 300, 60,
                Awake("hedgehog", -600, 1.25f), Awake("bat", 20, 1.35f), Awake("owl", 600, 1.3f)), "Now Fox is upside down, too!").Or(Spot("frog", 0, Friend("🐾🐸", 0, Pose.Stand, 1, Grass)))
                .Then(View(Night(Place.Forest), 1.5f, 0, -60,
                    Branch(440), UpsideDown(Bat, -480, 420, Pose.Cheer, 1.5f), FoxInBed(330, 1.25f, 420).Turned(180).Floating())),
            new QuestionPage("Ouch! Whose coat can hurt you?", "hedgehog", View(Night(Place.Park), 1.4f, 0, 60,
                Awake("owl", -660, 1.3f, 280), Awake("hedgehog", 0, 1.25f), Awake("bat", 620, 1.35f)), "Look! The bed is going for a walk.")
                .Then(View(Night(Place.Park), 1.5f, 300, 60,
                    Group("walk", 300, 0, 0, 0, AsOne(SideBySide(3, 270).Select(x => Friend(Hedgehog, x, Pose.Stand, .6f, Grass))), FoxInBed(0, 1.3f, -160))
                        .Moves(-60, 0, .1f, 3))),
            new QuestionPage("Sniff, sniff! Who can't fly?", "hedgehog", View(Night(Place.Garden), 1.7f, -300, 60,
                Awake("bat", -560, 1.35f), Awake("owl", 690, 1.3f), Awake("hedgehog", 0, 1.25f)), "A strawberry for you, Fox! Are you awake?")
                .Then(View(Night(Place.Garden), 1.8f, 300, 100,
                    FoxInBed(360, 1.6f), Friend(Hedgehog, -500, Pose.Stand, 1.1f, Grass).FacingRight(), Pic("🍓", -230, -110, 190))),
            new QuestionPage("It's round and bright, and it's awake all night.", "moon", View(Night(Place.Hills), 1.4f, 200, 60,
                Awake("🛏️", -580, 1.3f), Awake("moon", 60, 1.15f), Awake("dream", 660, 1)), "Shh! Fox is asleep on the moon.")
                .Then(View(Night(Place.Night), 1.3f, 0, 0, Pic("🌕", 0, -1040, 2300), FoxInBed(0, 1.2f, -70))),
            new QuestionPage("It's dark. What gives us light?", "moon", View(Night(Place.Mountains), 1.3f, -200, 60,
                Awake("📖", -600, .9f), Awake("dream", -20, 1), Awake("moon", 620, 1.15f)), "Moon, go to sleep! It's too bright.")
                .Then(View(Night(Place.Mountains), 1.5f, 0, 60,
                    Pic("soft light", 300, 60, 2000), Pic("🌝", 500, 100, 760).Wobbles(6, .2f), FoxInBed(-420, 1.15f))),
            new QuestionPage("Fox is asleep. What is he having?", "dream", View(Night(Place.Bedroom), 1.4f, 0, 60,
                Awake("🧸", -560, .9f), Awake("dream", 30, 1.15f), Awake("🎂", 620, .9f)).Bare(), "Mmm! His bed is on a cake!")
                .Then(View(Place.Party, 1.3f, 0, 0, Pic("🎂", 0, -420, 1300), FoxInBed(0, 1.15f, 0))),
            new QuestionPage("Fox can see this cake, but he can't eat it.", "dream", View(Night(Place.Hills), 1.5f, 0, 60,
                Awake("🎂", -600, 1), Awake("dream", 0, 1.15f), Awake("moon", 640, 1.15f)), "Mouse can eat it! Yum, yum!")
                .Then(View(Night(Place.Hills), 1.5f, 0, 60,
                    FoxInBed(-420, 1.15f), Pic("💭", 360, 130, 900), Pic("🎂", 500, 90, 330), Friend("mouse", 220, Pose.Eat, 1.1f, -60, "🍰").Floating().Feels(Feeling.Yummy))))),
            HisTurn()).Ends("fox", "Good morning! Hey, who is asleep in my bed?");
    }

    /// <summary>
    /// The hedgehog's -85 is 295 above the grass, which puts him up on the owl's bed. It has to
    /// change if her place or size does.
    /// </summary>
    static Node HisTurn() => View(Place.Forest, 1.5f, -100, 60,
        new Confetti(),
        Pic("🌞", -60, 330, 330),
        Branch(470),
        UpsideDown(Bat, 560, 450, Pose.Sleep, .9f),
        Friend("owl", 300, Pose.SleepInBed, 1.45f, Grass).AtIt(),
        Friend(Hedgehog, 540, Pose.Sleep, .7f, -85).Floating(),
        Friend("fox", -560, Pose.Shrug, 1.3f, Grass, wears: "nightcap").FacingRight().Feels(Feeling.Surprised));
}
