using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Mei and Jun change places for a day: she catches an old boot, and he sews himself to the curtain.</summary>
public sealed class C7_L19 : Lesson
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
        Needle = "🪡", Thread = "🧵", Wool = "🧶", Rod = "🎣", Net = "net", Boot = "old-boot", Crab = "🦀",
        Button = "sewing button",
        Buttons = "two buttons", Puppet = "sock puppet", BentRod = "rod as round as the moon", NewNose = "teddy with a button on his nose";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Button, 256, () => Sewn(0, 0, 240, "#3D9BFF"));
        Sprite.Paint(Buttons, 256, () => Group("", 0, 0, 260, 260, Sewn(-50, 50, 140, "#3D9BFF"), Sewn(50, -45, 140, "#57C568")));
        Sprite.Paint(NewNose, 512, () => Group("", 0, 0, 500, 500, Pic("🧸", 0, 0, 500), Sewn(2, 96, 84, "#3D9BFF")));
        Sprite.Paint(Puppet, 512, () => Group("", 0, 0, 500, 500,
            Flat("sock", 0, -40, 190, 400, "#FF8FB8", 90),
            Flat("mouth", 0, 20, 120, 44, "#B3405A", 22),
            Sewn(-44, 100, 70, "#3D9BFF"),
            Sewn(44, 100, 70, "#57C568"),
            Pic(Wool, 0, 190, 170)));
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

    // He wears it like a king.
    static Node Curtain(float x, float width = 420) => Group("curtain", x, -90, 0, 0,
        SideBySide(6, width / 6).Select((at, i) => Flat("fold", at, 0, width / 6 + 12, 500, i % 2 == 0 ? "#B3405A" : "#C94F6B", 36)));

    public Node V1() => Story(
        ([("mei", "My bear needs a new button."), ("jun bored", "Sewing is easy. You just sit there!")],
            Page(Place.LivingRoom,
                Friend("mei", -430, Pose.Hold, 1.2f, holds: Needle),
                Pic(Thread, -760, -250, 190),
                Big("🧸", -20, -190, 330),
                Friend("jun", 470, Pose.Hold, 1.15f, holds: Rod))),
        ([("mei", "And fishing? You just sit there, too!"), ("jun happy", "Let's swap! Just for today.")],
            Page(Place.LivingRoom,
                Together("mei", Pose.ShakeHands, "jun", 0, 1.3f),
                Pic("🧸", -680, -200, 300),
                Pic(Rod, 660, -160, 380))),
        ([("mei", "What does Jun need? Here: a needle, some thread and wool.")],
            Page(Place.LivingRoom,
                Friend("mei", -430, Pose.Throw, 1.2f, holds: Wool),
                Friend("jun", 380, Pose.Carry, 1.2f, holds: Wool).Feels(Feeling.Surprised),
                Pic(Needle, -250, 60, 190).Moves(310, 20, .9f, .7f),
                Pic(Thread, -250, 60, 190).Moves(450, 30, 1.9f, .7f))),
        ([("jun", "What does Mei need? A fishing rod and a net.")],
            Page(Place.LivingRoom,
                Friend("mei", 430, Pose.Carry, 1.2f, holds: Net),
                Friend("jun", -380, Pose.Hold, 1.2f, holds: Rod).Feels(Feeling.Surprised, 1.6f),
                Pic("🧢", -370, 330, 230).Moves(-90, 300, 1.5f, .6f).Turns(-35, 1.5f, .6f))),
        ([("mei happy", "One, two, three … it's really easy!"), ("grandpa", "Shh! The fish are reading.")],
            Page(Place.River,
                Friend("grandpa", 520, Pose.Mouth, 1.1f),
                Friend("mei", 130, Pose.Fish, 1.15f),
                Group("reader", -520, -250, 0, 0, Pic("🐟", 60, 50, 260), Pic("📖", -110, -20, 190)))),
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
                Curtain(700, 340),
                Friend("jun", 330, Pose.Hold, 1.2f, holds: Needle),
                Big(NewNose, -330, -110, 500))),
        ([("jun happy", "Look, Mei!")],
            Page(Place.LivingRoom,
                Curtain(700, 340).Moves(330, -110, .6f, 1.4f).Turns(14, .6f, 1.4f),
                Friend("jun", 330, Pose.Run, 1.2f).Walks(-60, .5f).Feels(Feeling.Surprised, 2.2f),
                Pic(NewNose, -680, -210, 280),
                Pic("💥", 700, 260, 200).Comes(.7f))),
        ([("mei", "Why are you wearing the curtain?"), ("jun proud", "I'm a king today.")],
            Page(Place.LivingRoom,
                Friend("mei", -520, Pose.OpenADoor, 1.15f).Feels(Feeling.Surprised),
                Curtain(380, 520),
                Friend("jun", 380, Pose.Stand, 1.25f, wears: "👑"))),
        ([("jun", "Hey, that's my old boot!"), ("mei", "And somebody lives in it.")],
            Page(Place.LivingRoom,
                Friend("mei", -470, Pose.Eyes, 1.2f).Feels(Feeling.Surprised),
                Pic(Crab, 0, -60, 210).Moves(-20, 110, 2.2f, .5f),
                Pic(Boot, 20, -130, 430),
                Curtain(560, 420),
                Friend("jun", 520, Pose.Point, 1.15f, wears: "👑"))),
        ([(Crab, "Close the door, please!")],
            Page(Place.River,
                Friend("mei", 300, Pose.Wave, 1.05f),
                Curtain(710, 330),
                Friend("jun", 710, Pose.Wave, 1.05f, wears: "👑"),
                Group("home", -160, -170, 0, 0, Pic(Boot, 60, 30, 330), Pic(Crab, -190, -40, 260)).Moves(-460, -190, .4f, 3))))
        .Speaks(Crab, with: "mouse");

    public Node V2() => NameThem(Words, tells: true);

    public Node V3() => TapTheCard(Words, at: Staging.Picnic).Replies(
        "Look for the needle with your eyes, not with your foot!",
        "Blue thread for a blue shirt.",
        "Grandma makes a scarf out of wool.",
        "There's a little bell on Grandpa's fishing rod.",
        "The fisherman mends his net.");

    public Node V4() => Dialogue(
        ("fox fishes", "What do I need, Grandpa?", "grandpa kneel"),
        ("grandpa kneel", "A fishing rod, a net and time.", "fox listens, net"),
        ("fox holds 🎣", "I have a rod and a net. Where can I buy time?", "net goes"),
        ("grandpa laughs", "Sit down. It's coming.", "fox kneel"),
        ("fox bored kneel", "Is it here now?", "grandpa kneel"),
        ("grandpa kneel", "Not yet.", "🐟 at 0 -250 size .8"),
        ("fox kneel", "And now?", "🐟 goes, grandpa asleep kneel"),
        ("fox whisper happy kneel", "Grandpa! It's here! I like it!",
            "grandpa asleep kneel, 🐟 comes, 🐸 at 230 -270 size .6, 🦢 at -230 -220 size .8"));

    public Node V5()
    {
        // What Mei and Jun say to each thing that they don't need now.
        (string Name, Sprite Picture, string Mei, string Jun)[] things =
        [
            ("needle", PictureOf("needle"), "Ouch! Not now.", "I don't need a needle. Never again!"),
            ("ball", "⚽", "Not in the living room!", "Fish don't play football."),
            ("sock", "🧦", "My socks have no holes today.", "My feet are warm, thanks."),
            ("fishing rod", PictureOf("fishing rod"), "I don't need that. I'm not at the river!", "Fishing is over for today."),
            ("scissors", "✂️", "I don't want to cut my puppet!", "Nothing is too long here."),
            ("wool", PictureOf("wool"), "It's too thick for my needle.", "Give it to the cat!"),
            ("football boots", "football-boots", "No, thank you, I'm sitting.", "I can't walk into the river with them!"),
            ("thread", PictureOf("thread"), "That's too thin for hair.", "That's much too thin."),
            ("bucket", "🪣", "What can I do with a bucket?", "There's a fish in it!"),
            ("buttons", Buttons, "They can't close a hole.", "My shirt is fine, thanks."),
            ("net", PictureOf("net"), "It's all holes!", "It's still wet."),
        ];
        var part = new C7_L19_V5().Opens("They want to do four things at once. Help them to find everything!");
        (part.sallyItemContents, part.dickItemContents) = ([.. things.Select(t => t.Mei)], [.. things.Select(t => t.Jun)]);
        (part.sallyItemClips, part.dickItemClips) = (Spoken(part.sallyItemContents, "mei"), Spoken(part.dickItemContents, "jun"));
        part.quizItemsList =
        [
            Asks(
                Friend("mei", -690, Pose.Point, 1.05f).Feels(Feeling.Sad),
                Pill("hole", -650, -170, 44, 54, "#8A3F5C"),
                Friend("mei", -690, Pose.Cheer, 1.05f),
                Pic("patch", -650, -170, 80)),
            Asks(Friend("mei", -690, Pose.Think, 1.05f), null, Friend("mei", -690, Pose.Hold, 1.05f, holds: Puppet), Pic(Puppet, -690, 330, 230)),
            Asks(Friend("jun", -690, Pose.Think, 1.05f), null, Friend("jun", -690, Pose.Fish, 1), Pic("🐟", -840, 250, 170)),
            Asks(Friend("jun", -690, Pose.Shoulders, 1.05f), null, Friend("jun", -690, Pose.Kick, 1.05f), null),
        ];
        foreach (var later in part.quizItemsList.Skip(1)) later.Hide();
        const float size = 196;
        return LookFirst.ThenTap(part, Place.LivingRoom, [],
            [
                Shelf(2, 210, -250, 1340, 300),
            ],
            [
                .. things.Zip(InRows(things.Length, 6, 212, 300, 210, 40), (thing, at) => Findable(thing.Name, thing.Picture, at.X, at.Y, size)),
            ],
            "mei".Asks("There's a hole in my skirt. I need three things for sewing.", "needle,thread,scissors"),
            "mei".Asks("A puppet! I need its body, its eyes and its long hair.", "sock,buttons,wool"),
            "jun".Asks("The fish are waiting. I need three things for fishing.", "fishing rod,net,bucket"),
            "jun".Asks("Football! Something black for my feet, and something to kick.", "football boots,ball"));

        static Node Asks(Node who, Node? more, Node then, Node? with)
        {
            var now = Group("now", 0, 0, 0, 0, who, more);
            return Group("asks", 0, 0, 0, 0, now, Later("done", AsOne(new Follows { before = now }, new PopUp(), then, with)));
        }
    }

    public Node V6() => Song("jun,mei", "ferry",
        ("What does Mei need? A needle and some thread!",
            Page(Place.LivingRoom,
                Friend("jun", -480, Pose.Sing, 1.15f),
                Big(Needle, -60, 160, 260),
                Big(Thread, 180, -220, 260),
                Friend("mei", 560, Pose.Cheer, 1.15f))),
        ("She sews a little button on the nose of Ted.",
            Page(Place.LivingRoom,
                Friend("mei", 470, Pose.Hold, 1.2f, holds: Needle),
                Pic(NewNose, -260, -60, 560))),
        ("What does Jun need? A rod and a net!",
            Page(Place.River,
                Friend("mei", -480, Pose.Sing, 1.15f),
                Big(Rod, -40, 130, 330),
                Big(Net, 170, -190, 300),
                Friend("jun", 580, Pose.Cheer, 1.15f))),
        ("He fishes all the morning, and his socks are wet!",
            Page(Place.River,
                Friend("jun", 300, Pose.Fish, 1.2f),
                Pic("💦", 330, -330, 240),
                Pic("🧦", 720, -40, 230),
                Pic("💧", 700, -190, 80),
                Pic("🐟", -420, -230, 260).Moves(-420, -120, .5f, .8f).Moves(-420, -230, 1.5f, .8f))),
        ("Jun doesn't need a needle, and Mei doesn't need a boot,",
            Page(Place.LivingRoom, Friend("jun", -400, Pose.Hold, 1.2f, holds: Needle), Friend("mei", 400, Pose.Hold, 1.2f, holds: Boot))),
        ("But both need a sandwich and a little bit of fruit!",
            Page(Place.River,
                Friend("mei", -430, Pose.Eat, 1.2f, holds: "🥪"),
                Big("🍐", 0, -190, 320),
                Friend("jun", 430, Pose.Eat, 1.2f, holds: "🥪"))));

    public Node V7() => SpellThem(
        (Taught("net", "Net! Read it backwards, and it's \"ten\".", "It has a long stick, and fish don't like it."), "ao"),
        (Taught("wool", "Wool! Two round balls sit in the middle.", "First a sheep wears it, and then you do."), "ae"),
        (Taught("needle", "Needle! Three little e's are sewn in.", "Ouch! It's sharp at one end."), "at"));

    public Node V8()
    {
        // What the needle, the wool, the fishing rod and the net say; the right one needn't.
        (string Line, string Answer, string Needle, string Wool, string Rod, string Net)[] asked =
        [
            ("Mei's button is coming off. What does she need?", "needle",
                "", "That's too thick for a button.", "Mei doesn't need a rod. The button can't swim!", "The button falls through."),
            ("The fish is next to the boat. Jun wants to lift it out.", "net",
                "Jun doesn't need a needle. Fish have no buttons!", "The fish isn't cold.", "It isn't on the line now.", ""),
            ("It comes from a sheep.", "wool",
                "Sheep aren't made of iron!", "", "That doesn't grow on sheep.", "A net has no curls."),
            ("Grandpa sits by the river and holds a long stick.", "fishing rod",
                "That's very short for a stick.", "You can't hold that up.", "", "That's for later, when he has a fish."),
            ("Thread must go through its eye.", "needle",
                "", "A ball has no eye.", "It has a line, but no eye.", "Too many holes to choose from!"),
            ("Butterflies fly in, and we look and let them go.", "net",
                "No! We never hurt them.", "They can't sit in there.", "They don't eat worms.", ""),
            ("Grandma wants to make five warm hats.", "wool",
                "A hat of needles? Ouch!", "", "That's a hat for a giant.", "The wind blows through it."),
            ("Pull! There's an old boot on it!", "fishing rod",
                "The boot is much too heavy.", "It breaks, and the boot is gone.", "", "The boot hangs on a line."),
            ("It's tiny and sharp. Don't sit on it!", "needle",
                "", "That's soft. Sit down!", "It's too long, you can see it.", "A net doesn't bite."),
            ("The kitten rolls it under the sofa.", "wool",
                "Kittens don't play with that!", "", "It's longer than the sofa.", "That doesn't roll."),
        ];
        var part = new C7_L19_V8
        {
            firstWrongClips = [.. asked.Select(a => Said(a.Needle))],
            secondWrongClips = [.. asked.Select(a => Said(a.Wool))],
            thirdWrongClips = [.. asked.Select(a => Said(a.Rod))],
            fourthWrongClips = [.. asked.Select(a => Said(a.Net))],
        };
        (string, Sprite)[] pictures = [("needle", PictureOf("needle")), ("wool", PictureOf("wool")), ("fishing rod", PictureOf("fishing rod")), ("net", PictureOf("net"))];
        return WithCounter(
            LookFirst.ThenTap(part, Place.Museum, Staging.Gallery, [], pictures, [.. asked.Select(a => Ask(a.Line, a.Answer))]),
            part, Grows.Ship);

        static Clip? Said(string line) => line == "" ? null : Spoken(line);
    }
}
