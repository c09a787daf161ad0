/*
 * Puts the zoo to bed in a told story, a quiz with surprises and a quiz of shadows. V1 pairs six
 * spoken lines with six scenes. V3 and V7 ask through AskOnPages, with spots made by Stands, Hero
 * or Small, and show through Then what became of the one who was found; V7 adds four more scenes
 * through After. Pieces are listed from back to front, so InTheDark dims what stands before it in
 * a list and leaves bright what follows.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The zoo goes to bed. Some can't sleep, and one is as long as it yawns.
public sealed partial class C2_L07
{
    /// <summary>
    /// Wolf and Lion are strings of two emojis and are passed on whole. Use the constants, as a
    /// lone wolf or lion emoji would be another name.
    /// </summary>
    const string Wolf = "🐾🐺", Lion = "🐾🦁", Tiger = "🐅";

    /// <summary>
    /// The height at which those who stand have their feet. Pictures are placed by their middle
    /// instead, so Watch adds half its size: 380 gives -430 + 190 = -240.
    /// </summary>
    const float Foot = -430;

    // Only here it's bright.
    static Node InTheDark(float x, float y) => Pic("dark around a light", x, y, 4600).Floating();

    /// <summary>
    /// Seven stalks stand width / 9 apart, so they cover two thirds of the heap and stay off its
    /// rim: a width of 1560 gives steps of 173 and 1040 in all. The remainders only make them look
    /// untidy. For i = 4 the ends are at 16 - 34 = -18 and 3 * 14 - 44 = -2.
    /// </summary>
    static Node Straw(float x, float width) => Group("straw", x, Ground + 5, 0, 0,
        [
            Oval(0, 0, width, 110, "#FBE28A", "#D9A83F"),
            .. SideBySide(7, width / 9).Select((at, i) => Stroke(
                $"M {at - 30} {(i % 3 * 16) - 34} L {at + 34} {(i * 2 % 5 * 14) - 44}",
                9, i % 2 == 0 ? "#FFF0B0" : "#C9952F")),
        ]);

    // It yawns, and then it sleeps.
    static Node Yawns(string who, float x, float y, float size, float at = .2f) => Friend(who, x, Pose.Sit, size, y)
        .Feels(Feeling.Tired, at).Does(Pose.Sleep, at + 1.3f).Feels(Feeling.Asleep, at + 1.3f);

    /// <summary>
    /// The side is set on the Actor after Friend has made it, so it holds whatever x is. Without an
    /// Actor on the node this would throw.
    /// </summary>
    static Node Asleep(string who, float x, float y, bool headRight)
    {
        var friend = Friend(who, x, Pose.Sleep, 1.2f, y);
        friend.Get<Actor>()!.FacesRight = headRight;
        return friend;
    }

    public Node V1()
    {
        var part = new IntroPart();
        // The lines belong to the scenes below by their order, the first to OwlsWatch and the
        // sixth to UnderTheWorm. A line added here needs a scene there, and the same part has to
        // go to both calls.
        Tell(part,
            ("owl", "Look at my watch! Good night, zoo!"),
            ("owl", "It's a wolf. Good night, wolf!"),
            ("mei", "The zebra is so tired. Good night, zebra!"),
            ("mei", "Good night, lion! Good night, tiger!"),
            ("owl surprised", "And the worm? It yawns, and yawns, and yawns!"),
            ("mei happy", "Zzz! The whole zoo is asleep. Good night!"));
        return Scene(part, OwlsWatch(), WolfInTheMoon(), ZebraTakesTheBed(), LionAndTiger(), TheLongYawn(), UnderTheWorm());
    }

    // They look over the fence, to see how late it is.
    static Node OwlsWatch() => View(new(Place.Zoo, Mood.Evening), 1.4f, -200, 40,
        Friend("🦒", 230, Pose.Stand, 1.6f, -420), Friend("🐘", 690, Pose.Wave, 1.4f, -400),
        Friend("owl", -400, Pose.Hold, 1.7f, -540, "owl's watch/8").FacingRight(),
        Near("wildflowers", -820, -380, 700));

    /// <summary>
    /// The hill follows the moon and hides its foot: its top is at -560 + 400 = -160, while the
    /// moon reaches down to -180, and further once it has grown. The wolf comes after the hill to
    /// sit on it. He yawns at .6 and sleeps 1.3 later, at 1.9.
    /// </summary>
    static Node WolfInTheMoon() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Pic("🌕", 240, 130, 620, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = "🌝" }),
        Oval(240, -560, 1700, 800, "#3F6B62", "#2C5250"),
        Yawns(Wolf, 240, -200, 1.3f, .6f),
        Friend("owl", -690, Pose.Wave, 1.2f, -560).Looks(8, 4));

    // It isn't hers.
    static Node ZebraTakesTheBed()
    {
        // An empty group that only marks where the zebra has to go. It is kept in a variable
        // because the same node has to be both in the scene and the target of the move.
        var bed = Group("in bed", 330, 40, 0, 0);
        // One zebra is swapped for another. The walking one leaves at 1.4, just after its move of
        // 1.3, and at 1.4 the sleeping one and the duvet appear. Change these times together, or
        // there will be two zebras or none.
        return View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 0,
            Pic("🛏️", 350, -60, 1000),
            bed,
            Pic("🦓", -420, -60, 560, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 1.3f, target = bed }).Leaves(1.4f),
            Pic("zebra sleeps", 350, 200, 860).Floating().Appears(1.4f),
            Duvet(560, -40, 520, 420, "#4A63C8", Side.Left).Appears(1.4f),
            Pic("💤", 40, 330, 230).Comes(1.9f),
            Friend("mei", -680, Pose.Hold, 1.3f, -500, "🧸").Feels(Feeling.Surprised).Looks(8, 2));
    }

    /// <summary>
    /// The dark is first in the list, so it covers the jungle alone and both sleepers stay bright.
    /// </summary>
    static Node LionAndTiger() => View(new(Place.Jungle, Mood.Night), 1.3f, 0, 0,
        InTheDark(0, -100),
        Friend(Tiger, -430, Pose.Sleep, 1.4f, -300).Wears("nightcap", 0),
        Friend(Lion, 500, Pose.Sleep, 1.5f, -350).Wears("nightcap", 0),
        Friend("🐁", 590, Pose.Sleep, 1, 20).Floating().Comes(.8f),
        Pic("🧸", -60, -330, 300));

    // With each yawn it is longer.
    static Node TheLongYawn() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Friend("owl", -640, Pose.Ears, 1.2f, -430).Feels(Feeling.Surprised),
        Group("worm", 200, -430, 0, 0, Pic("worm yawns", 0, 330, 768)).Grows(1.5f, .4f, .7f).Grows(1.4f, 1.3f, .2f).Grows(2, 1.6f, .7f).Grows(1.9f, 2.4f, .2f).Grows(2.4f, 2.7f, .7f));

    /// <summary>
    /// The order makes the heap: straw, then tiger and lion, then the worm over them. The moon
    /// comes before the dark, whose light is at the same x of 130.
    /// </summary>
    static Node UnderTheWorm() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Pic("moon asleep", 130, 330, 400).Floating(),
        InTheDark(130, 0),
        Straw(100, 1560),
        Asleep(Tiger, -130, -170, headRight: false),
        Asleep(Lion, 520, -250, headRight: true),
        // Everybody lies on the same pillow.
        Friend("🪱", 120, Pose.Sleep, 2.1f, -400),
        Friend("mei", -740, Pose.Hush, 1.25f, -480));

    /// <summary>
    /// The spot and whoever is in it are placed separately, so who has to be made with the same x.
    /// Stands does this for animals that simply stand.
    /// </summary>
    static Node Other(string name, Node who, float x) => Spot(name, x, -190, 400, 480, who);

    static Node Zebra(float x, Pose pose = Pose.Stand, float size = 1.25f) => Friend("🦓", x, pose, size, Foot);

    static Node Worm(float x, Pose pose = Pose.Stand, float size = 1) => Friend("🪱", x, pose, size, Foot);

    static Node Watch(float x, float size = 380) => Spot("watch", x, Foot + size * .5f, size, size, Pic("⌚", x, Foot + size * .5f, size));

    static Node Stands(string name, string who, float x, float size = 1.1f) => Other(name, Friend(who, x, Pose.Stand, size, Foot), x);

    /// <summary>
    /// The spot is always at x 60, so the pieces have to be placed around 60 as well. AsOne turns
    /// them into one piece, however many there are.
    /// </summary>
    static Node Hero(string name, params IEnumerable<IPiece?> waits) => Spot(name, 60, -90, 620, 760, AsOne(waits));

    // It's late, but whoever is found has better things to do than to sleep.
    public Node V3() => AskOnPages(Place.Zoo, "owl",
        new QuestionPage("w, w … He sings to the moon!", "wolf", View(new(Place.Forest, Mood.Night), 1.3f, 0, 0, Pic("🌕", 60, 190, 700),
            Stands("hedgehog", "🦔", -620), Hero("wolf", Friend(Wolf, 60, Pose.Cheer, 1.7f, Foot)), Stands("mouse", "🐁", 680, 1.7f)), "Hush, wolf! The moon is asleep!")
            .Then(View(new(Place.Forest, Mood.Night), 1.9f, 0, 300,
                Pic("moon asleep", 130, -40, 900).Floating().Wobbles(3, .2f), InTheDark(130, 0), Friend("owl", -640, Pose.Hush, 1.6f, -640).Looks(8, -4), Friend(Wolf, 700, Pose.Sit, 1.3f, -560).Feels(Feeling.Surprised))),
        new QuestionPage("It has black and white stripes.", "zebra", View(new(Place.Zoo, Mood.Evening), 1.4f, 200, 60,
            Stands("tiger", Tiger, -620), Hero("zebra", Friend("🦓", 60, Pose.Stand, 1.8f, Foot)), Stands("pig", "🐖", 690)), "Its stripes are wet!")
            .Then(View(new(Place.Garden, Mood.Night), 1.4f, 100, 60,
                Pic("plain zebra", -330, -90, 820), Pic("stripes on a line", 430, 60, 1080).Floating().Wobbles(2, .2f), Friend("owl", 800, Pose.Laugh, 1, Foot))),
        new QuestionPage("Tick, tock! What says that?", "watch", View(new(Place.Bedroom, Mood.Night), 1.4f, -100, 60,
            Spot("teddy", "🧸", -620, -250, 380), Hero("watch", Pic("owl's watch/10", 60, -110, 640)), Spot("ball", "⚽", 680, -280, 300)).Bare(), "Look, the worm goes round and round!")
            .Then(View(new(Place.Bedroom, Mood.Night), 1.9f, 300, 0,
                Pic("owl's watch/10", 0, 60, 1500),
                InTheDark(0, 60),
                Group("round", 0, 60, 0, 0, Friend("🪱", 0, Pose.Cheer, 1.7f, 40).Floating()).Turns(-360, .1f, 3),
                Friend("owl", -740, Pose.Eyes, 1.3f, -560).Feels(Feeling.Surprised)).Bare()),
        new QuestionPage("w, w … It's long, and it has no legs.", "worm", View(new(Place.Garden, Mood.Evening), 1.7f, 0, 60,
            Stands("rabbit", "🐇", -620, 1.3f), Hero("worm", Friend("🪱", 60, Pose.Stand, 1.7f, Foot)), Stands("duck", "🦆", 680)), "Jump, Fox! The worm is a rope!")
            .Then(View(new(Place.Playground, Mood.Evening), 1.4f, 0, 60,
                Friend("owl", -620, Pose.Wave, 1.25f, Foot).FacingRight(), Friend("mei", 620, Pose.Wave, 1.25f, Foot),
                Friend("fox", 0, Pose.Jump, 1.25f, -320).Feels(Feeling.Laughs), Pic("worm as a rope", 0, -60, 1000).Floating())),
        new QuestionPage("His name ends with x. Who is it?", "fox", View(new(Place.Park, Mood.Night), 1.4f, 0, 60,
            Stands("bear", "bear", -620, .95f), Hero("fox", Friend("fox", 60, Pose.Think, 1.45f, Foot)), Stands("mouse", "mouse", 690, 1.2f)), "Look! Fox can be an x!")
            .Then(View(new(Place.Theatre), 1.4f, 0, 0,
                Stretched("cone of light", -380, 0, 900, 1150), Stretched("cone of light", 420, 0, 900, 1150),
                Pic(Doing("fox", Pose.Jump), -380, -40, 1060), ClayLetters.Clay("x/cheers/glad/#FF8A3D", 420, -440, 860).Bobs(0, 60, .3f).Bobs(0, 60, 1))));

    // Light throws their shadows on a tent, a wall, a curtain and a rock.
    public Node V7()
    {
        // The name is both the spot's name and the choice of picture. Whatever isn't a wolf, a
        // watch or a worm is drawn as a zebra, so a new animal needs an arm here.
        static Node Small(string name, float x) => Spot(name, x, -230, 370, 420, name switch
        {
            "wolf" => Friend(Wolf, x, Pose.Sit, 1, Foot),
            "watch" => Pic("owl's watch/2", x, -260, 350),
            _ => Friend(name == "worm" ? "🪱" : "🦓", x, Pose.Stand, 1, Foot),
        });
        // The lit piece comes before the dark, whose bright middle is at 590, 80, so it has to be
        // placed near there. The choices follow and stay bright, at -710, -320 and 70. A fourth
        // would be at 460 and stand in the way of the shadow.
        static Node Page(Place place, Mood hour, Node lit, params string[] all) => View(new(place, hour), 1.3f, -190, 60, [lit, InTheDark(590, 80), .. all.Select((name, i) => Small(name, -710 + i * 390))]);
        // Two equal shadows on one spot make a translucent one denser: at half strength, two
        // layers cover three quarters. It is used before the moon and the fire.
        static Node Dark(Sprite what, float x, float y, float size) => AsOne(ShadowOf(what, size).At(x, y), ShadowOf(what, size).At(x, y));
        // The cone is turned round to open upwards from the torch at -390 to the bright disc. The
        // shadow follows the disc, or it would be hidden.
        static Node Round(Sprite what) => AsOne(Stretched("cone of light", 600, -170, 640, 480).Turned(180), Oval(600, 90, 680, 680, "#FFF6C8", "#FFDF8F"), ShadowOf(what, 500).At(600, 80), Pic("🔦", 600, -390, 220).Turned(-45));
        // The scenes in After stand in the order of the questions, and their sentences repeat what
        // the owl says after "Yes!". A question that moves or changes has to take its pair along.
        return AskOnPages(Place.Zoo, "owl",
            new QuestionPage("Whose shadow is it?", "wolf", Page(Place.CampSite, Mood.Night, AsOne(Stretched("glowing tent", 580, 40, 800, 900), ShadowOf(Doing(Wolf, Pose.Sit), 470).At(580, -120)),
                "worm", "wolf", "zebra"), "Yes! The wolf has a big nose.")
                .Then(View(new(Place.CampSite, Mood.Night), 1.5f, 0, 60,
                    Stretched("glowing tent", 560, 60, 900, 1000), InTheDark(-330, -100), Pic("warm light", -430, -200, 1100).Floating(), Friend(Wolf, 200, Pose.Hold, 1.9f, -480, "sausage"), Pic("campfire", -430, -230, 420), Friend("mei", -760, Pose.Laugh, 1.1f, -460))),
            new QuestionPage("It's so long! What is it?", "worm", Page(Place.Bedroom, Mood.Night, Round("🪱"), "zebra", "watch", "worm").Bare(), "Yes! The worm has no legs.")
                .Then(View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60,
                    Friend("🪱", -60, Pose.Cheer, 1.7f, -160).Floating(), Pic("👢", 0, -190, 640), Pic("👢", 620, -260, 440), Friend("mei", -640, Pose.Shrug, 1.3f, -460)).Bare()),
            new QuestionPage("It has four legs. What is it?", "zebra", Page(Place.Street, Mood.Night, AsOne(Pic("🌕", 590, 90, 760), Dark("🦓", 590, 60, 520)), "zebra", "worm", "watch"), "Yes! The zebra has four legs.")
                .Then(View(new(Place.Street, Mood.Night), 1.4f, 0, 60, Pic("🌕", 560, 260, 460), InTheDark(60, 0),
                    AsOne(Pic("🦓", 0, 130, 800), AsOne(new[] { -148, -39, 174, 284 }.Select(x => Pic("🛼", x, -280, 170)))).Moves(120, 0, .1f, .8f).Moves(-60, 0, 1, .9f), Friend("owl", -720, Pose.Clap, 1.2f, -480))),
            new QuestionPage("It isn't an animal! What is it?", "watch", Page(Place.Cave, Mood.Night, AsOne(Pic("warm light", 590, 60, 1300).Floating(), Pic("warm light", 590, 60, 1100).Floating(), Dark("⌚", 590, 130, 520), Pic("campfire", 610, -310, 260)), "wolf", "zebra", "watch"), "Yes! My watch says tick, tock.")
                .Then(View(new(Place.Cave, Mood.Night), 1.4f, 0, 0,
                    Pic("owl's watch/awake", 90, -60, 860).Wobbles(12, .1f, .1f).Wobbles(12, .5f, .1f).Wobbles(12, .9f, .1f), Friend("owl", -620, Pose.Dance, 1.35f, -480), AsOne(SideBySide(2, 330).Select(x => Friend("🦇", 740, Pose.Cheer, .7f, x).Floating())))))
            .After(
                ([("owl", "The wolf has a big nose.")], HeSniffsAtUs()),
                ([("owl", "The worm has no legs.")], OwlsBow()),
                ([("owl", "The zebra has four legs.")], FourLegs()),
                ([("owl", "My watch says tick, tock.")], TickTock()));
    }

    /// <summary>
    /// He sinks by 430 while he grows to 3, both from .2 for 1.3, so that his face stays in view.
    /// The pop at 1.5 is the moment both end.
    /// </summary>
    static Node HeSniffsAtUs() => View(new(Place.Forest, Mood.Night), 1.4f, 0, 60,
        Friend(Wolf, 0, Pose.Stand, 1, -330).Moves(0, -760, .2f, 1.3f).Grows(3, .2f, 1.3f).Sounds("fx:pop", 1.5f));

    /// <summary>
    /// The worm turns and moves until .4 + .7 = 1.1. At 1.2 it leaves and the bow comes, so the two
    /// look like one worm.
    /// </summary>
    static Node OwlsBow() => View(new(Place.Theatre), 1.4f, 0, 0,
        Friend("owl", 1, Pose.Stand, 1.9f, -620).Feels(Feeling.Proud),
        Pic("🪱", 480, -120, 420).Turns(360, .4f, .7f).Moves(0, -150, .4f, .7f).Leaves(1.2f),
        Pic("worm in a bow", 0, -170, 430).Floating().Comes(1.2f));

    /// <summary>
    /// The four x values are the zebra's feet when it is drawn at 0, 130 with size 800. V7 puts the
    /// skates on the same values, so a zebra of another size needs new ones in both places. The
    /// numbers come .4 apart, from .3 for the first to 1.5 for the fourth, each with its pop.
    /// </summary>
    static Node FourLegs() => View(new(Place.Desert), 1.4f, 0, 0,
    [
        Pic("🦓", 0, 130, 800),
        .. new[] { -148, -39, 174, 284 }.Select((x, i) => Pic($"{i + 1}️⃣", x, -290, 135).Comes(.3f + i * .4f).Sounds("fx:pop", .3f + i * .4f)),
    ]);

    // Nobody sleeps beside it.
    static Node TickTock() => View(new(Place.Bedroom, Mood.Night), 1.6f, 200, 0,
        Friend(Wolf, -130, Pose.Sit, 1.2f, -430).Feels(Feeling.Surprised),
        Friend("owl", -610, Pose.Ears, 1.6f, -700).Feels(Feeling.Tired),
        Pic("owl's watch/awake", 430, -60, 760).Bobs(0, 110, .8f).Bobs(0, 110, 1.6f).Bobs(0, 110, 2.4f).Bobs(0, 110, 3.2f)).Bare();
}
