using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei and Jun change places for a day: she catches an old boot, and he sews himself to the curtain.</summary>
public sealed partial class C7_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Mei sews, Jun fishes", "🧵");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Shop,
        Place.Beach,
        Place.River,
        Place.LivingRoom,
        Place.River,
        Place.Meadow,
        Place.Museum,
    ];

    public override string[] Hosts => ["mei", "grandma", "panda", "fox", "mum", "mei", "owl", "pip"];

    public override Word[] Words =>
    [
        new("needle", Needle, "Small, thin, and it bites.", "It has one eye, but it can't see."),
        new("thread", Thread, "It goes through the needle's eye.", "It's long and thin, and it follows the needle."),
        new("wool", Wool, "Thank the sheep for its wool!", "The cat plays with it, and then it's everywhere."),
        new("fishing rod", Rod, "Hold it still and be patient.", "It's a stick with a line, and a worm is nervous."),
        new("net", Net, "More holes than string!", "It's full of holes, but fish can't get out."),
    ];

    public override Phrase[] Phrases => ["What does Mei need?", "Jun doesn't need a needle."];

    public override Phrase[] Tale => ["Mei and Jun swap hobbies for a day.", "Mei catches an old boot, and Jun sews his sleeve to the curtain."];

    const string
        Needle = "🪡", Pinned = "needle in its cushion", Thread = "🧵", Rod = "long-rod", Net = "net", Boot = "old-boot", Crab = "🦀",
        Buttons = "two buttons", Puppet = "sock puppet", BentRod = "rod as round as the moon", NewNose = "teddy with a button on his nose";

    // Red, so that nobody takes it for the thread.
    static readonly string Wool = Dyed("🧶", "#F0567F");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Buttons, 256, () => Group("", 0, 0, 260, 260, Sewn(-50, 50, 140, "#3D9BFF"), Sewn(50, -45, 140, "#57C568")));
        // So that it lies nowhere where somebody sits down.
        Sprite.Paint(Pinned, 512, () => Group("", 0, 0, 500, 500,
        [
            Pic(Needle, 20, 40, 400),
            Scenic.Oval(-60, -150, 380, 190, "#F2738C", "#C43A5C"),
            .. new[] { -190f, -90, 10, 90 }.Select((x, i) => Scenic.Oval(x, -110 - i % 2 * 40, 34, 34, i % 2 == 0 ? "#FFD257" : "#7FC79A")),
            Pic("✨", 190, 180, 110),
        ]));
        Sprite.Paint(NewNose, 512, () => Group("", 0, 0, 500, 500, Pic("🧸", 0, 0, 500), Sewn(2, 96, 84, "#3D9BFF")));
        Sprite.Paint(Puppet, 512, () => Group("", 0, 0, 500, 500,
            Flat("sock", 0, -40, 190, 400, "#FF8FB8", 90),
            Flat("mouth", 0, 20, 120, 44, "#B3405A", 22),
            Sewn(-44, 100, 70, "#3D9BFF"),
            Sewn(44, 100, 70, "#57C568"),
            Pic(Wool, 0, 190, 170)));
        Sprite.Paint(Rod, 512, canvas =>
        {
            Drawn.Line(canvas, "M 340 26 Q 440 90 436 250", "#5B6B86", 10);
            Drawn.Line(canvas, "M 436 330 V 372 Q 436 404 410 400 Q 392 396 396 374", "#5B6B86", 13);
            Drawn.Line(canvas, "M 112 416 L 340 26", "#A9704A", 32);
            Drawn.Line(canvas, "M 68 490 L 122 398", "#E8B877", 52);
            Drawn.Line(canvas, "M 158 402 h 1", "#3F4A66", 78);
            Drawn.Line(canvas, "M 158 402 h 1", "#C9D3E4", 40);
            Drawn.Line(canvas, "M 436 262 V 284", "#E5484D", 52);
            Drawn.Line(canvas, "M 436 300 V 312", "#FFFFFF", 46);
        });
        Sprite.Paint(BentRod, 512, canvas =>
        {
            Drawn.Line(canvas, "M 480 470 C 470 120 170 -20 70 190", "#A9704A", 20);
            Drawn.Line(canvas, "M 70 190 L 50 500", "#FFFFFF", 6);
        });
    }

    static Node Sewn(float x, float y, float size, Color color) => Pill("button", x, y, size, size, color.Darker(.15f),
    [
        Pill("middle", 0, 0, size * .74f, size * .74f, color),
        .. InRows(4, 2, size * .2f, size * .2f).Select(at => Pill("hole", at.X, at.Y, size * .12f, size * .12f, Color.Ink)),
    ]);

    // It hangs from its rail down to the floor.
    static Node Curtain(float x, float width = 380) => Group("curtain", x, 0, 0, 0,
        [
            .. SideBySide(6, width / 6).Select((at, i) => Box(at, 50, width / 6 + 10, 700, 20, i % 2 == 0 ? "#B3405A" : "#D0526F", i % 2 == 0 ? "#97304A" : "#B9435F")),
            Rail(0, 410, width + 80),
        ]);

    static Node Rail(float x, float y, float width) => Group("rail", x, y, 0, 0,
        Box(0, 0, width, 24, 12, "#D9A05F", "#A9704A"), Oval(-width / 2, 0, 48, 48, "#FFD257", "#D99A2B"), Oval(width / 2, 0, 48, 48, "#FFD257", "#D99A2B"));

    // Sewn to his sweater, it hangs from his shoulders and lies on the floor behind him.
    static Node King(float x, Pose pose, float size = 1.2f) => Group("king", x, 0, 0, 0,
        Cut("M -110 0 C -190 80 -230 190 -250 300 Q 200 320 560 300 C 420 250 260 150 110 0 Z", 0, "#D0526F", "#97304A").At(0, -40),
        Stroke("M -130 60 Q -170 170 -170 285 M 150 70 Q 230 200 390 285 M 120 90 Q 170 210 220 290", 12, "#97304A").At(0, -40),
        Stroke("M -240 292 Q 200 322 540 292", 24, "#FFE3EC").At(0, -40),
        Friend("jun", 0, pose, size, wears: "👑"),
        Cut("M -120 -6 Q 0 60 120 -6 L 138 44 Q 0 120 -138 44 Z", 0, "#D0526F", "#B3405A").At(0, -50),
        Oval(0, -112, 50, 50, "#FFD257", "#D99A2B"));

    public Node V1() => Story(
        ([("mei", "My bear needs a new button."), ("jun bored", "Sewing is easy. You just sit there!")],
            Page(Place.LivingRoom,
                Friend("mei", -430, Pose.Hold, 1.2f, holds: Needle),
                Pic(Thread, -780, -220, 250),
                Big("🧸", -20, -170, 370),
                Friend("jun", 430, Pose.Stand, 1.15f),
                Pic(Rod, 710, -50, 580))),
        ([("mei", "And fishing? You just sit there, too!"), ("jun happy", "Let's swap! Just for today.")],
            Page(Place.LivingRoom,
                Together("mei", Pose.ShakeHands, "jun", 0, 1.3f),
                Pic("🧸", -680, -170, 360),
                Pic(Rod, 710, -50, 580))),
        ([("mei", "What does Jun need? Here: a needle, some thread and wool.")],
            Page(Place.LivingRoom,
                Friend("mei", -520, Pose.Throw, 1.2f, holds: Wool),
                Friend("jun", 460, Pose.Carry, 1.2f, holds: Wool).Feels(Feeling.Surprised),
                Pic(Needle, -250, 60, 260).Moves(-120, -200, .9f, .7f),
                Pic(Thread, -250, 60, 240).Moves(140, -220, 1.6f, .7f))),
        ([("jun", "What does Mei need? A fishing rod and a net.")],
            Page(Place.LivingRoom,
                Friend("jun", -560, Pose.Point, 1.2f),
                Pic(Rod, -260, -20, 640).Moves(0, -20, .5f, .8f),
                Friend("mei", 520, Pose.Hold, 1.2f, holds: Net).Feels(Feeling.Surprised, 1.6f))),
        ([("mei happy", "One, two, three … it's really easy!"), ("grandpa", "Shh! The fish are reading.")],
            Page(Place.River,
                Friend("grandpa", 520, Pose.Mouth, 1.1f),
                Friend("mei", 130, Pose.Fish, 1.15f),
                Group("reader", -640, -110, 0, 0, Pic("🐟", 90, 40, 200).Floating(), Pic("📖", -50, -10, 150).Floating()), Group("reader", -330, -140, 0, 0, Pic("🐟", 80, 40, 170).Floating(), Pic("📖", -40, 0, 130).Floating()))),
        ([("mei", "A big one! Help me, Grandpa!")],
            Page(Place.River,
                Pic(BentRod, -330, 40, 620).Turns(3, .3f, .3f).Turns(-3, .9f, .3f).Turns(2, 1.5f, .3f),
                Pic("💦", -610, -250, 240),
                Friend("mei", 90, Pose.Pull, 1.15f).AtIt().Feels(Feeling.Effort),
                Friend("grandpa", 420, Pose.Pull, 1.1f).AtIt().Feels(Feeling.Effort))),
        ([("mei surprised", "It's … an old boot."), ("grandpa", "What does Mei need? The other boot!")],
            Page(Place.River,
                Friend("mei", -400, Pose.Shoulders, 1.2f),
                Big(Boot, 20, -120, 440),
                Friend("grandpa", 500, Pose.Laugh, 1.15f))),
        ([("jun proud", "In and out, in and out. Done!")],
            Page(Place.LivingRoom,
                Curtain(690, 440),
                Friend("jun", 320, Pose.Hold, 1.2f, holds: Needle),
                // His sleeve and the curtain are one now.
                AsOne(Enumerable.Range(0, 5).Select(i => Stroke("M -26 -26 L 26 26 M 26 -26 L -26 26", 13, "#2B7FE0").At(470 + i % 2 * 12, -190 + i * 56))),
                Big(NewNose, -330, -110, 500))),
        ([("jun happy", "Look, Mei!")],
            Page(Place.LivingRoom,
                // Its other end is still on the wall.
                Box(475, 400, 56, 110, 12, "#C98E5C", "#8E5430"), Rail(690, 330, 460).Turned(-16),
                Pic("💥", 860, 210, 220).Comes(.7f),
                King(40, Pose.Run),
                Pic(NewNose, -640, -160, 380))),
        ([("mei", "Why are you wearing the curtain?"), ("jun proud", "I'm a king today.")],
            Page(Place.LivingRoom,
                Friend("mei", -500, Pose.Point, 1.15f).Feels(Feeling.Surprised),
                King(130, Pose.Stand, 1.25f),
                Pic(NewNose, 560, -190, 330))),
        ([("jun", "Hey, that's my old boot!"), ("mei", "And somebody lives in it.")],
            Page(Place.LivingRoom,
                Friend("mei", -640, Pose.Eyes, 1.2f).Feels(Feeling.Surprised),
                Pic(Crab, -170, -60, 230).Moves(-190, 130, 2.2f, .5f),
                Pic(Boot, -150, -130, 430),
                King(370, Pose.Point, 1.15f))),
        ([(Crab, "Close the door, please!")],
            Page(Place.River,
                Friend("mei", 120, Pose.Wave, 1.05f),
                King(540, Pose.Wave, 1.05f),
                Group("home", -260, -170, 0, 0, Pic(Boot, 60, 30, 330), Pic(Crab, -190, -40, 260)).Moves(-520, -190, .4f, 3))))
        .Speaks(Crab, with: "mouse");

    public Node V5()
    {
        // What Mei and Jun say to each thing that they don't need now.
        (string Name, Sprite Picture, string Mei, string Jun)[] things =
        [
            ("needle", PictureOf("needle"), "Ouch! Not now.", "I don't need a needle. Never again!"),
            ("net", PictureOf("net"), "It's all holes!", "It's still wet."),
            ("sock", "🧦", "My socks have no holes today.", "My feet are warm, thanks."),
            ("fishing rod", PictureOf("fishing rod"), "I don't need that. I'm not at the river!", "Fishing is over for today."),
            ("scissors", "✂️", "I don't want to cut my puppet!", "Nothing is too long here."),
            ("wool", PictureOf("wool"), "It's too thick for my needle.", "Give it to the cat!"),
            ("football boots", "football-boots", "No, thank you, I'm sitting.", "I can't walk into the river with them!"),
            ("thread", PictureOf("thread"), "That's too thin for hair.", "That's much too thin."),
            ("bucket", "🪣", "What can I do with a bucket?", "There's a fish in it!"),
            ("buttons", Buttons, "They can't close a hole.", "My shirt is fine, thanks."),
            ("ball", "⚽", "Not in the living room!", "Fish don't play football."),
        ];
        var part = new C7_L19_V5().Opens("They want to do four things at once. Help them to find everything!");
        (part.sallyItemContents, part.dickItemContents) = ([.. things.Select(t => t.Mei)], [.. things.Select(t => t.Jun)]);
        (part.sallyItemClips, part.dickItemClips) = (Spoken(part.sallyItemContents, "mei"), Spoken(part.dickItemContents, "jun"));
        // Six of them lie on the shelf, and go when somebody has everything.
        Node shelf = Shelf(2, 260, -270, 1330, 330);
        Node[] cards = [.. things.Select((thing, i) => Findable(thing.Name, thing.Picture, 260 + (i % 3 - 1) * 420, i % 6 < 3 ? 230 : -100, 290))];
        part.quizItemsList =
        [
            Asks(AsOne(Friend("mei", -680, Pose.Point, 1.15f).Feels(Feeling.Sad), Torn(-640, -175)),
                View(new(Place.LivingRoom), 1.5f, 0, 60, Friend("mei", -330, Pose.Cheer, 1.45f), Pic("patch", -300, -130, 130), Pic("🧸", 400, -130, 480), Pic("patch", 400, -130, 160).Floating().Comes(.5f))),
            Asks(Friend("mei", -680, Pose.Think, 1.15f),
                View(new(Place.Theatre), 1.3f, 0, 60, Pic(Puppet, 260, 30, 860).Floating().Wobbles(7, .2f).Wobbles(7, 1), Friend("mei", -430, Pose.Clap, 1.2f))),
            Asks(Friend("jun", -680, Pose.Think, 1.15f),
                View(new(Place.River), 1.3f, 0, 60, Friend("jun", 60, Pose.Fish, 1.3f), Pic("🪣", 560, -170, 400), Pic("🐟", 560, 60, 260).Floating().Bobs(0, 50, .2f))),
            Asks(Friend("jun", -680, Pose.Shoulders, 1.15f),
                View(new(Place.Park), 1.4f, 0, 60, Friend("jun", 330, Pose.Kick, 1.35f), Friend("grandpa", -480, Pose.Catch, 1.15f).Feels(Feeling.Surprised))),
        ];
        foreach (var later in part.quizItemsList.Skip(1)) later.Hide();
        return LookFirst.ThenTap(part, Place.LivingRoom, [], [shelf, FewAtOnce.Of(cards, atOnce: 6)], cards,
            "mei".Asks("There's a hole in my skirt. I need three things for sewing.", "needle,thread,scissors"),
            "mei".Asks("A puppet! I need its body, its eyes and its long hair.", "sock,buttons,wool"),
            "jun".Asks("The fish are waiting. I need three things for fishing.", "fishing rod,net,bucket"),
            "jun".Asks("Football! Something black for my feet, and something to kick.", "football boots,ball"));

        Node Asks(Node now, Node then) => Group("asks", 0, 0, World.Width, World.Height, now, Later("done", AsOne(new Follows { before = now }, new GivesWay { answers = [.. cards, shelf] }, Group("then", 0, 0, World.Width, World.Height, then))));
    }

    // Her trousers show through it.
    static Node Torn(float x, float y)
    {
        const string edge = "M -58 -4 L -34 -24 L -18 -16 L 0 -34 L 16 -20 L 38 -28 L 60 -2 L 38 10 L 42 28 L 14 20 L 0 36 L -14 20 L -40 28 L -36 10 Z";
        return AsOne(Cut(edge, 0, "#FFE3EC").Sized(1.3f), Cut(edge, 0, "#3F6FD8", "#2B4E9E")).At(x, y);
    }

    public Node V6() => Song("jun,mei", "ferry",
        ("What does Mei need? A needle and some thread!",
            Page(Place.LivingRoom,
                Friend("jun", -540, Pose.Sing, 1.15f),
                Pic(Pinned, -170, -130, 430),
                Big(Thread, 210, -150, 380),
                Friend("mei", 560, Pose.Cheer, 1.15f))),
        ("She sews a little button on the nose of Ted.",
            Page(Place.LivingRoom,
                Friend("mei", 470, Pose.Hold, 1.2f, holds: Needle),
                Pic(NewNose, -260, -60, 560))),
        ("What does Jun need? A rod and a net!",
            Page(Place.River,
                Friend("mei", -620, Pose.Sing, 1.15f),
                Big(Rod, -150, -20, 640),
                Big(Net, 240, -130, 400),
                Friend("jun", 660, Pose.Cheer, 1.15f))),
        ("He fishes all the morning, and his socks are wet!",
            Page(Place.River,
                Friend("jun", 60, Pose.Fish, 1.2f).Wears(Clothes.Barefoot),
                Stroke("M 0 0 Q -220 -50 -480 20", 30, "#A9704A").At(970, 260),
                Pic("🧦", 680, 110, 330).Wobbles(5, .8f),
                Pic("💧", 620, -70, 90).Moves(620, -300, .2f, .8f),
                Pic("💧", 730, -70, 90).Moves(730, -300, .8f, .8f))),
        ("Jun doesn't need a needle, and Mei doesn't need a boot,",
            Page(Place.LivingRoom,
                Pic(Pinned, -760, -200, 300),
                Friend("jun", -440, Pose.Refuse, 1.2f),
                Friend("mei", 250, Pose.Refuse, 1.2f),
                Big(Boot, 690, -140, 400))),
        ("But both need a sandwich and a little bit of fruit!",
            Page(Place.River,
                Friend("mei", -430, Pose.Eat, 1.2f, holds: "🥪"),
                Big("🍐", 0, -190, 320),
                Friend("jun", 430, Pose.Eat, 1.2f, holds: "🥪"))));
}
