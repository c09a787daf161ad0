using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The zoo goes to bed. Some can't sleep, and one is as long as it yawns.
public sealed partial class C2_L07
{
    const string Wolf = "🐾🐺", Lion = "🐾🦁", Tiger = "🐅";

    const float Foot = -430;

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

    static Node Asleep(string who, float x, float y, bool headRight)
    {
        var friend = Friend(who, x, Pose.Sleep, 1.2f, y);
        friend.Get<Actor>()!.FacesRight = headRight;
        return friend;
    }

    public Node V1()
    {
        var part = new IntroPart();
        Tell(part,
            ("owl", "Look at my watch! Good night, zoo!"),
            ("owl", "It's a wolf. Good night, wolf!"),
            ("mei", "The zebra is so tired. Good night, zebra!"),
            ("mei", "Good night, lion! Good night, tiger!"),
            ("owl surprised", "And the worm? It yawns, and yawns, and yawns!"),
            ("mei happy", "Zzz! The whole zoo is asleep. Good night!"));
        return Scene(part, OwlsWatch(), WolfInTheMoon(), ZebraTakesTheBed(), LionAndTiger(), TheLongYawn(), UnderTheWorm());
    }

    static Node OwlsWatch() => View(new(Place.Zoo, Mood.Evening), 1.4f, -200, 40,
        Friend("owl", -420, Pose.Point, 1.75f, -640).FacingRight(),
        Pic("⌚", 60, -150, 330, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.7f, 1.7f), time = 1.5f }).Floating(),
        Near("wildflowers", -820, -380, 700));

    static Node WolfInTheMoon() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Pic("🌕", 240, 130, 620, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = "🌝" }),
        Oval(240, -560, 1700, 800, "#5E6FA8", "#38447A"),
        Yawns(Wolf, 240, -200, 1.3f, .6f),
        Friend("owl", -690, Pose.Wave, 1.2f, -560).Looks(8, 4));

    // It isn't hers.
    static Node ZebraTakesTheBed()
    {
        var bed = Group("in bed", 330, 40, 0, 0);
        return View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 0,
            Pic("🛏️", 350, -60, 1000),
            bed,
            Pic("🦓", -420, -60, 560, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 1.3f, target = bed }).Leaves(1.4f),
            Pic("zebra sleeps", 330, 40, 620).Floating().Appears(1.4f),
            Pic("blanket", 440, -90, 560).Floating().Comes(1.5f),
            Pic("💤", 40, 330, 230).Comes(1.9f),
            Friend("mei", -680, Pose.Hold, 1.3f, -500, "🧸").Feels(Feeling.Surprised).Looks(8, 2));
    }

    static Node LionAndTiger() => View(new(Place.Jungle, Mood.Night), 1.3f, 0, 0,
        Yawns(Tiger, -470, -310, 1.3f, .1f),
        Yawns(Lion, 470, -330, 1.35f, .5f),
        Pic("💤", 30, 300, 230).Comes(2.2f));

    // With each yawn it is longer.
    static Node TheLongYawn() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Friend("owl", -640, Pose.Ears, 1.2f, -430).Feels(Feeling.Surprised),
        Friend("🪱", 200, Pose.Cheer, 1.3f, -430).Grows(1.5f, .4f, .7f).Grows(1.4f, 1.3f, .2f).Grows(2, 1.6f, .7f).Grows(1.9f, 2.4f, .2f).Grows(2.4f, 2.7f, .7f));

    static Node UnderTheWorm() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Pic("🌝", -420, 370, 300),
        Straw(100, 1560),
        Asleep(Tiger, -130, -170, headRight: false),
        Asleep(Lion, 520, -250, headRight: true),
        // Everybody lies on the same pillow.
        Friend("🪱", 120, Pose.Sleep, 2.1f, -400),
        Pic("💤", 130, 330, 210).Comes(.5f),
        Friend("mei", -740, Pose.Hush, 1.25f, -480));

    static Node Other(string name, Node who, float x) => Spot(name, x, -190, 400, 480, who);

    static Node Zebra(float x, Pose pose = Pose.Stand, float size = 1.25f) => Friend("🦓", x, pose, size, Foot);

    static Node Worm(float x, Pose pose = Pose.Stand, float size = 1) => Friend("🪱", x, pose, size, Foot);

    static Node Watch(float x, float size = 380) => Spot("watch", x, Foot + size * .5f, size, size, Pic("⌚", x, Foot + size * .5f, size));

    // Each of them says "Aaah!", and falls asleep where it is.
    public Node V3() => AskOnPages(Place.Zoo, "owl",
        new("w, w … He sings to the moon!", "wolf", View(new(Place.Forest, Mood.Night), 1.3f, 0, 0, Pic("🌕", 60, 190, 700), Other("worm", Worm(-620), -620),
            Spot("wolf", 60, -90, 560, 700, Friend(Wolf, 60, Pose.Cheer, 1.7f, Foot), Yawns(Wolf, 60, Foot, 1.7f, .1f), Pic("💤", 400, 130, 190).Comes(1.2f)), Watch(680)), "Good night, wolf!"),
        new("It has black and white stripes.", "zebra", View(new(Place.Zoo, Mood.Night), 1.4f, 200, 60, Other("fox", Friend("fox", -620, Pose.Stand, 1.05f, Foot), -620),
            Spot("zebra", 60, -110, 600, 660, Zebra(60, size: 1.8f), Friend("🦓", 60, Pose.Sleep, 1.9f, Foot), Pic("pillow", 330, -360, 460), Pic("💤", 380, 130, 190).Comes(.4f)),
            Other("wolf", Friend(Wolf, 700, Pose.Sit, 1.1f, Foot), 700)), "Good night, zebra!"),
        new("Tick, tock! What says that?", "watch", View(new(Place.Bedroom, Mood.Night), 1.4f, -100, 60, Other("zebra", Zebra(-620), -620),
            Spot("watch", 60, -120, 520, 600, Pic("⌚", 60, -130, 600), Pic("⌚", 60, -130, 600).Wobbles(14, .1f, .1f).Wobbles(14, .5f, .1f), Friend("owl", 470, Pose.Ears, 1.1f, Foot).Feels(Feeling.Tired)),
            Other("worm", Worm(790), 790)).Bare(), "It's late. Go to bed!"),
        new("It's long and very small.", "worm", View(new(Place.Garden, Mood.Night), 1.7f, 0, 60, Other("wolf", Friend(Wolf, -640, Pose.Sit, 1.15f, Foot), -640),
            Spot("worm", 60, -190, 560, 560, Pic("worm in an apple", 60, -190, 560), Pic("🍎", 60, -190, 560), Pic("💤", 330, 130, 190).Comes(.2f)), Watch(700)), "Good night, worm!"),
        new("His name ends with x. Who is it?", "fox", View(new(Place.Park, Mood.Night), 1.4f, 0, 60, Watch(-620),
            Spot("fox", 60, -80, 480, 720, Friend("fox", 60, Pose.Stand, 1.4f, Foot).Feels(Feeling.Tired), Friend("fox", 60, Pose.SitOnTheGround, 1.5f, Foot).Feels(Feeling.Asleep), Pic("💤", 350, 230, 190).Comes(.2f)),
            Other("zebra", Zebra(700), 700)), "Good night, Fox!"));

    // The moon throws their shadows on a wall.
    public Node V7()
    {
        static Node Wall(Sprite who) => AsOne(
            Box(600, 90, 780, 1000, 0, "#7C7AA8", "#5B5A86"),
            AsOne(InRows(18, 3, 252, 150, 600, 90).Select((at, i) => Box(at.X + (i / 3 % 2 == 0 ? 0 : 14), at.Y, 216, 130, 12, "#8C8ABA"))),
            Oval(600, 130, 640, 640, "#FFF6C8", "#FFE99A"),
            ShadowOf(who, 480).At(600, 130));
        Node Page(string right, Sprite look, Mood mood, Node[] then, params (string Name, Node Who)[] all)
        {
            var wall = Wall(look);
            return View(new(Place.Zoo, mood), 1.2f, -190, 60, [wall, .. all.Select((a, i) => Spot(a.Name, -700 + i * 400, -230, 380, 400, a.Who, a.Name == right ? [new Instead { of = wall }, .. then] : []))]);
        }
        static Node Small(string who, float x, Pose pose = Pose.Stand) => Friend(who, x, pose, .82f, Foot);
        return AskOnPages(Place.Zoo, "owl",
            new("Whose shadow is it?", "wolf", Page("wolf", Doing(Wolf, Pose.Sit), Mood.Night, [Pic("🌕", 600, 190, 700).Floating(), Friend(Wolf, 600, Pose.Cheer, 1.7f, Foot)],
                ("worm", Small("🪱", -700)), ("wolf", Small(Wolf, -300, Pose.Sit)), ("zebra", Small("🦓", 100))), "Yes! The wolf has a big nose."),
            new("It's so long! What is it?", "worm", Page("worm", "🪱", Mood.Evening, [Friend("🪱", 600, Pose.Cheer, 2.4f, Foot)],
                ("zebra", Small("🦓", -700)), ("watch", Pic("⌚", -300, -270, 320)), ("worm", Small("🪱", 100))), "Yes! The worm has no legs."),
            new("It has four legs. What is it?", "zebra", Page("zebra", "🦓", Mood.Night, [Friend("🦓", 600, Pose.Cheer, 1.7f, Foot)],
                ("zebra", Small("🦓", -700)), ("worm", Small("🪱", -300)), ("watch", Pic("⌚", 100, -270, 320))), "Yes! The zebra has four legs."),
            new("It isn't an animal! What is it?", "watch", Page("watch", "⌚", Mood.Evening, [Pic("⌚", 600, 60, 700).Floating().Wobbles(12, .1f, .1f).Wobbles(12, .5f, .1f), Pic("🔔", 260, 330, 200).Floating().Wobbles(20, .1f)],
                ("wolf", Small(Wolf, -700, Pose.Sit)), ("zebra", Small("🦓", -300)), ("watch", Pic("⌚", 100, -270, 320))), "Yes! My watch says tick, tock."))
            .After(
                ([("owl", "The wolf has a big nose.")], HeSniffsAtUs()),
                ([("owl", "The worm has no legs.")], OwlsBow()),
                ([("owl", "The zebra has four legs.")], FourLegs()),
                ([("owl", "My watch says tick, tock.")], TickTock()));
    }

    static Node HeSniffsAtUs() => View(new(Place.Forest, Mood.Night), 1.4f, 0, 60,
        Friend(Wolf, 0, Pose.Stand, 1, -330).Moves(0, -760, .2f, 1.3f).Grows(3, .2f, 1.3f).Sounds("fx:pop", 1.5f));

    static Node OwlsBow() => View(new(Place.Theatre), 1.4f, 0, 0,
        Friend("owl", 1, Pose.Stand, 1.9f, -620).Feels(Feeling.Proud),
        Pic("🪱", 480, -120, 420).Turns(360, .4f, .7f).Moves(0, -150, .4f, .7f).Leaves(1.2f),
        Pic("worm in a bow", 0, -170, 430).Floating().Comes(1.2f));

    static Node FourLegs() => View(new(Place.Desert), 1.4f, 0, 0,
    [
        Pic("🦓", 0, 130, 800),
        .. new[] { -148, -39, 174, 284 }.Select((x, i) => Pic($"{i + 1}️⃣", x, -290, 135).Comes(.3f + i * .4f).Sounds("fx:pop", .3f + i * .4f)),
    ]);

    // Nobody sleeps beside it.
    static Node TickTock() => View(new(Place.Bedroom, Mood.Night), 1.6f, 200, 0,
        Friend("owl", -470, Pose.Ears, 1.6f, -700).Feels(Feeling.Tired),
        Pic("⌚", 380, -60, 700).Bobs(0, 110, .8f).Bobs(0, 110, 1.6f).Bobs(0, 110, 2.4f).Bobs(0, 110, 3.2f)).Bare();
}
