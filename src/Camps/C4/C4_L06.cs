using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Panda gets five presents, and the smallest one is the loudest.</summary>
public sealed class C4_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy birthday, Panda!", "🎂");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Party,
        Place.Party,
        Place.Party,
        Place.Shop,
        Place.Garden,
        Place.LivingRoom,
        Place.Party,
    ];

    public override string[] Hosts => ["panda", "pip", "mei", "pip", "fox", "rabbit", "panda", "panda"];

    public override Word[] Words =>
    [
        new("birthday", "birthday child", "Today is Panda's birthday.", "You are one year older today! What day is it?"),
        new("present", "🎁", "This present is for you.", "What can you open?"),
        new("candle", "🕯️", "Blow out the candle!", "What can you blow out?"),
        new("card", "💌", "Pip gives Panda a card.", "What can you read?"),
        new("balloon", "🎈", "The balloon is red.", "What can fly up to the sky?"),
    ];

    public override Phrase[] Phrases => ["This present is for you.", "Pip gives Panda a card."];

    public override Phrase[] Tale => ["Panda gets five presents.", "He opens the smallest last.", "It is a whistle, and now nobody can sleep."];

    static Node Box(Sprite inside, float x, float size, float at) => Group("box",
        x, -200, 300, 300,
        Figure("🎁", 0, 0, size).Leaves(at),
        Big(inside, 0, size * .2f, size).Comes(at));

    public Node V1() => Story(
        ([("pip", "Happy birthday, Panda! We have five presents for you."), ("panda", "Thank you! Let me open the big ones first.")],
            Page(Place.Party,
            [
                Friend("panda", -560, Pose.Clap, wears: "paper-crown"),
                Friend("pip", 700, Pose.Point),
                .. SideBySide(5, 165).Select((x, i) => Figure("🎁", 60 + x, -270 + (5 - i) * 16, 210 - i * 30)),
            ])),
        ([("panda", "A football! Thank you, Fox!"), ("panda", "And a book! Thank you, Owl!")],
            Page(Place.Party,
                Box("⚽", -130, 300, .6f).Leaves(1.6f),
                Box("📚", 180, 280, 3),
                Friend("panda", -560, Pose.Stand, wears: "paper-crown").FacingRight().Does(Pose.Kick, 1.6f).Does(Pose.Clap, 3.2f),
                Friend("fox", 540, Pose.Wave, .95f).Gets("⚽", 2.1f).Does(Pose.Catch, 2.1f),
                Friend("owl", 800, Pose.Clap, .9f))),
        ([("panda", "A hat! And what is in this box?"), ("bear shy", "It's a cake. I ate only a small piece!")],
            Page(Place.Party,
                Box("🎩", -230, 280, .8f),
                Box("🍰", 150, 280, 3),
                Friend("panda", -660, Pose.Point, wears: "paper-crown"),
                Friend("bear", 640, Pose.Think).Feels(Feeling.Shy))),
        ([("panda", "And this is the smallest present. It's from Mouse."), ("panda", "It's a whistle!")],
            Page(Place.Party,
                Figure("🎁", 0, -260, 170).Leaves(3.3f),
                Big("whistle #FFB02E", 0, -210, 320).Comes(3.3f),
                Friend("panda", -480, Pose.Kneel, wears: "paper-crown").FacingRight().Does(Pose.Cheer, 3.6f),
                Friend("mouse", 460, Pose.Clap, 1.3f))),
        ([("panda", "Peep! Peep! Peep!"), ("fox", "Oh no! Panda, please stop! It's very late.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("panda", -480, Pose.Dance, holds: "whistle #FFB02E").Sounds("tune@flute:C7:0.15 -:0.1 C7:0.15 -:0.1 C7:0.4", .4f),
                Big("🎵", -230, 260, 150).Comes(.5f),
                Big("🎶", 0, 330, 170).Comes(.9f),
                Friend("fox", 480, Pose.Ears).Feels(Feeling.Tired))),
        ([("mouse", "Nobody can sleep now."), ("panda", "Then we can have a party all night! Peep!")],
            Page(new Backdrop(Place.Garden, Mood.Night),
                new Confetti(),
                Friend("pip", -760, Pose.Dance),
                Friend("mouse", -420, Pose.Stand, 1.2f).Feels(Feeling.Tired).Does(Pose.Jump, 2.6f),
                Friend("panda", 0, Pose.Dance, wears: "paper-crown"),
                Friend("fox", 440, Pose.Ears).Does(Pose.Dance, 3.4f),
                Friend("bear", 800, Pose.Drum, .9f))));

    public Node V2() => Song("pip", "balloons",
        ("Panda, Panda, it's your day!", Party("🎂", Friend("panda", -430, Pose.Dance, wears: "paper-crown"), Friend("pip", 430, Pose.Sing))),
        ("Blow the candles out, hooray!", Party("🎂", Friend("panda", -430, Pose.Mouth, wears: "paper-crown"), Friend("pip", 430, Pose.Jump))),
        ("Here's a present, big and blue!",
            Party("present #3F8BE0", Friend("fox", -430, Pose.Push).AtIt(), Friend("panda", 430, Pose.Clap, wears: "paper-crown"))),
        ("Here's a birthday hug for you!",
            Page(Place.Party,
                Together("bear", Pose.Hug, "panda", size: 1.15f),
                Big("💛", 0, 350, 150).Comes(.6f),
                Friend("pip", -650, Pose.Clap),
                Friend("fox", 650, Pose.Dance))));

    static Node Party(Sprite thing, Node left, Node right) => Page(Place.Party, Figure(thing, 0, -150, 400), left, right);

    public Node V3() => TellAndAsk(Words, Telling.Hat);

    public Node V4()
    {
        (string Who, Sprite Gift, float Size)[] friends =
        [
            ("pip", "🎂", 1),
            ("mouse", "🎈", 1.1f),
            ("panda", "🍰", .8f),
            ("fox", "🎁", .85f),
            ("rabbit", "💌", .9f),
        ];
        var part = new C4_L06_V4
        {
            introSectionCount = 1,
            answerList = ["pip,panda", "mouse,panda", "fox,rabbit", "panda,mouse", "rabbit,fox"],
        };
        Tell(part,
            ("pip", "Look! Fox gives Bear a balloon."),
            ("pip", "Fox gives it, and Bear gets it."),
            ("pip", "Now tap the two friends: Pip gives Panda the cake!"),
            ("pip", "Mouse gives Panda a balloon."),
            ("pip", "Fox gives Rabbit a present."),
            ("pip", "Panda gives Mouse a piece of cake."),
            ("pip", "Rabbit gives Fox a card."));
        Node Told(bool isThere) => Page(Place.Party,
            Friend("fox", -420, isThere ? Pose.Clap : Pose.Point),
            Friend("bear", 420, isThere ? Pose.Dance : Pose.Cheer).Feels(Feeling.Happy),
            isThere ? Figure("🎈", 215, 215, 260) : Figure("🎈", -225, 60, 260).Moves(190, 60, 1.2f, 1.6f));
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height, Told(false), Later(Told(true)));
        // The second child holds what somebody can give.
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height,
            new Backdrop(Place.Party),
            Group("friends", 0, 0, World.Width, World.Height, friends.Zip(SideBySide(5, 360), (f, x) => Group(f.Who, x, -80, 330, 540,
                new Shape { Color = Color.Clear },
                Group("friend", 0, -265, 0, 0, Friend(f.Who, 0, size: f.Size, y: 0)),
                Group("gift", 0, 0, 200, 200, Later("obj", Group("", 0, 0, 200, 200, Pic(f.Gift, 0, 0, 200)))),
                RightMark(330, 540),
                WrongSign(180)).Calls(part.buttonCallBack)))));
        return Scene(part, part.introTrans, part.excerciseTrans);
    }

    public Node V5() => Dialogue(
        ("fox happy comes waves", "Good morning! I need a present for Panda.", "shop counter at 590 -275 size 1.5, shelf of cups at 20 70 size 1.9"),
        ("bear happy claps", "Here is a big drum. Panda likes music!", "🥁 at 300 -55 size .9"),
        ("fox happy drums", "It's too loud!", "🥁 goes, bear stand scared ears, shelf of cups up 50 turns 5"),
        ("bear happy holds 🎈", "Then take this balloon. It's very quiet.", "shelf of cups down 50 turns 0"),
        ("fox scared pointup up 130", "Help! Where is it going?", "🎈 at -395 380 size .6, bear stand surprised"),
        ("bear worried shouts", "Come down! Do you want something small?", "fox stand surprised down 130, 🎈 goes"),
        ("fox happy sitontheground whistle", "Oh, a tiny whistle! Is it quiet?", "bear shy"),
        ("bear sad ears", "Hm. Happy birthday to you all!", "fox cheer whistle, shelf of cups down 290 turns 20, 💥 at -250 170 size .5"));

    // All is laid on one table.
    public Node V6()
    {
        var said = Words.Saying(
            ("present", "This present says meow!"),
            ("balloon", "Hold it, or the balloon will fly to the moon."),
            ("candle", "Don't blow yet! The candle is for later."),
            ("birthday", "Panda's birthday is the best day of the year."),
            ("card", "The card says: you are my friend."));
        Node[] come =
        [
            Group("meow", -170, -20, 230, 230, Pic("🎁", 0, -20, 200), Pic("🐱", 0, 72, 130)),
            Pic("🎈", 440, 0, 200),
            Group("cake", 130, -30, 220, 220, Pic("cake", 0, -30, 200), Pic("🕯️", 0, 66, 110)),
            Friend("panda", 790, Pose.Dance, .7f, wears: "paper-crown"),
            Pic("💌", 300, -70, 150),
        ];
        return ReadTheCard([.. said.Zip(come)], Table(150, Ground, 960, 215, "#F4636A"));
    }

    // Each parcel has its word on a label, and scissors open it.
    public Node V7()
    {
        (string Name, Sprite Inside, string Line, string Reply)[] parcels =
        [
            ("ball", "⚽", "Fox gives me something round.", "A ball! Let's play!"),
            ("hat", "🎩", "I can wear it on my head.", "A hat! Do I look nice?"),
            ("candle", PictureOf("candle"), "It's for my cake. I can blow it out.", "A candle! One, two, three, blow!"),
            ("book", "📖", "I can read it in bed.", "A book about bears!"),
            ("whistle", "whistle #FFB02E", "It's very small and very loud!", "A whistle! Peep, peep!"),
        ];
        const string opening = "So many parcels! Read the words and open them with me.";
        var part = new C4_L06_V7 { initStr = opening, initAudio = Spoken(opening, "panda"), cursorTexture = "✂️", opened = "open parcel" };
        part.cards = [.. parcels.Select(p => new Card { _identifier = p.Name, _rightdescription = p.Reply, _rightaudio = Spoken(p.Reply) })];
        float[] xs = [.. SideBySide(5, 292).Select(x => 200 + x)];
        part.cardTransList = [.. parcels.Zip(xs, (p, x) => Group(p.Name, x, -60, 270, 400, new Shape { Color = Color.Clear }, RightMark(270, 400),
            Group("parcel", 0, 0, 270, 400,
                Pic("🎁", 0, -55, 265),
                Panel("label", 0, 145, 262, 104, Color.White, Text(p.Name, 66, 0, 0, 240, 100, weight: 800))), WrongSign(170)))];
        part.answer_list = [.. parcels.Zip(xs, (p, x) => Later(Named(p.Name, Group("", x, 300, 220, 220, new PopUp(), Pic(p.Inside, 0, 0, 220)))))];
        part.problems = [.. new[] { 1, 3, 0, 2, 4 }.Select(i => Ask($"{parcels[i].Line} Open the {Marked(parcels[i].Name)}!", parcels[i].Name))];
        return On(Place.LivingRoom, Scene(part, [Host(Pose.Cheer), .. part.cardTransList, Group("inside", 0, 0, 0, 0, part.answer_list)]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] gifts =
        [
            ("cake", "🎂"),
            ("candle", PictureOf("candle")),
            ("balloon", PictureOf("balloon")),
            ("card", PictureOf("card")),
            ("ball", "⚽"),
            ("book", "📖"),
            ("hat", "🎩"),
        ];
        (string Who, float Size)[] friends = [("bear", .78f), ("mouse", 1.05f), ("fox", .82f), ("rabbit", .88f), ("panda", .8f)];
        var part = new C4_L06_V8 { dragMode = ITemDragDropMode.Return };
        part.dragItems = [.. gifts.Select(g => new Card { _identifier = g.Name })];
        part.dragItemList = [.. gifts.Select(g => Taker(g.Name, g.Picture, 180, RightMark(180, 180), WrongSign(120)))];
        // Whoever is touched takes it into the hands.
        PlacesFor(part,
        [
            .. friends.Zip(
                SideBySide(5, 350),
                (f, x) => Group(f.Who, x, 20, 160, 160, Group("reach", 0, 60, 330, 500, new Shape { Color = Color.Clear }))),
        ]);
        part.problems =
        [
            Ask("You can eat it, and it's for the birthday boy. Tap it!", "cake"),
            Ask("Blow it out! What is it?", "candle"),
            Ask("Let it go, and it flies up to the sky. What is it?", "balloon"),
            Ask("Now the presents are for our friends. Give the ball to Fox.", "ball,fox"),
            Ask("The book is for Bear.", "book,bear"),
            Ask("This card is for you, Rabbit! Give it to her.", "card,rabbit"),
            Ask("Mouse wants the balloon.", "balloon,mouse"),
            Ask("Give me the hat, please.", "hat,panda"),
            Ask("The candle is for me, too.", "candle,panda"),
            Ask("And the cake? It's for the birthday boy. That's me!", "cake,panda"),
        ];
        // They are tied to his back.
        static IEnumerable<Node> Balloons(float x, float y, float size) => Enumerable.Range(0, 10).Select(i =>
        {
            var at = new Vector2(x + (i % 4 - 1.5f) * size * .62f + i / 4 * size * .2f, y + i / 4 * size * .5f);
            return Group($"balloon {i}", 0, 0, 0, 0,
                Scenic.Cord(Color.White, 4, at - new Vector2(0, size * .42f), new(x, y - size * 1.7f)),
                Pic(i % 3 == 0 ? "🎈" : i % 3 == 1 ? "blue balloon" : "yellow balloon", at.X, at.Y, size));
        });
        return On(Place.Party, WithCounter(Scene(part,
            Group("balloons", 0, 0, 0, 0, Balloons(846, 366, 88).Select((b, i) => b.With(i + 1))),
            Group("friends", 0, 0, 0, 0, friends.Zip(SideBySide(5, 350), (f, x) => Friend(f.Who, x, size: f.Size, y: -150))),
            Group("hands", 0, 0, 0, 0, part.slotItemList),
            Group("presents", 0, 0, 0, 0, part.dragItemList.Zip(SideBySide(7, 235), (g, x) => Home(g, x, -268)))), part,
            Page(Place.Party,
                new Confetti(),
                Friend("bear", -720, Pose.Wave, .9f),
                Friend("mouse", -420, Pose.Jump, 1.1f),
                Friend("fox", 420, Pose.PointUp, .9f).Feels(Feeling.Surprised),
                Friend("rabbit", 720, Pose.Wave, .9f),
                Group("panda flies", 0, 0, 0, 0,
                [
                    .. Balloons(0, 310, 170),
                    Friend("panda", 0, Pose.Wave, .8f, wears: "paper-crown"),
                ]).Moves(0, 950, 1.6f, 4.5f))))
            .Ends("panda", "So many balloons! Thank you … and goodbye!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Coats.Dye("blue balloon", "🎈", new(.5f, 1.2f, 2.6f), .1f);
        Coats.Dye("yellow balloon", "🎈", new(2.6f, 1.9f, .3f), .14f);
        Sprite.Paint("birthday child", 512, () => Group("", 0, 0, 512, 512,
            Pic("🎈", -186, 150, 170),
            Pic("🎉", 190, 160, 130),
            // Only the upper half, so that one sees who it is.
            Friend("panda", 0, Pose.Cheer, .94f, -384, wears: "paper-crown")));
        // Its lid leans beside it.
        Sprite.Paint("open parcel", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 76 236 L 130 176 H 382 L 436 236 Z", "#9A5B12", "#C77F1E");
            Drawn.Fill(canvas, "M 76 236 H 436 V 470 Q 436 490 416 490 H 96 Q 76 490 76 470 Z", "#FFCB3D", "#F39A1B");
            Drawn.Fill(canvas, "M 220 236 H 292 V 490 H 220 Z", "#D9265C", "#A9134A");
            Drawn.Line(canvas, "M 76 236 H 436", "#FFE28A", 10);
            canvas.RotateDegrees(62, 440, 420);
            Drawn.Fill(canvas, "M 330 396 H 500 V 440 H 330 Z", "#FFD65C", "#F2A52A");
            Drawn.Fill(canvas, "M 396 396 H 432 V 440 H 396 Z", "#D9265C", "#A9134A");
        });
        Sprite.Paint("shop counter", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 200 H 492 V 440 H 20 Z", "#E2AE7B", "#B57A49");
            foreach (var x in new[] { 138, 256, 374 }) Drawn.Line(canvas, $"M {x} 226 V 430", "#9C6539", 6);
            Drawn.Fill(canvas, "M 4 172 H 508 V 216 H 4 Z", "#F6D3A4", "#D9A06B");
        });
        Sprite.Paint("shelf of cups", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 4 330 H 508 V 364 H 4 Z", "#C98E5C", "#A9704A");
            foreach (var (thing, i) in new Sprite[] { "tea", "🧸", "☕", "🪆", "tea" }.Select((t, i) => (t, i))) thing.Paint(canvas, SKRect.Create(8 + i * 100, 234, 100, 100));
        });
    }
}
