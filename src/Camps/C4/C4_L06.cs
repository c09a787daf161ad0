using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Panda gets five presents, and the smallest one is the loudest.</summary>
public sealed partial class C4_L06 : Lesson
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

    static readonly Color[] papers = ["#F0524B", "#3F8BE0", "#FFC62E", "#57B96B", "#9B6BE8"];

    static Node Parcel(int paper, float x, float foot, float size) => Pic(Dyed("🎁", papers[paper]), x, foot + size * .47f, size);

    static Node Birthday(float x, Pose pose, float size = 1.2f, float foot = Foot, Sprite? holds = null) => Friend("panda", x, pose, size, foot, holds, "paper-crown");

    public Node V1() => Story(
        ([("pip", "Happy birthday, Panda! We have five presents for you."), ("panda", "Thank you! Let me open the big ones first.")],
            View(new(Place.Party), 1.3f, 0, 40,
                Parcel(1, 110, Foot, 620), Parcel(0, 470, Foot, 470), Parcel(3, 290, Foot - 20, 330), Parcel(2, -60, Foot - 20, 250), Parcel(4, 560, Foot - 20, 170),
                Birthday(-520, Pose.Clap),
                Friend("pip", 790, Pose.Point, 1.1f, Foot))),
        ([("panda", "A football! Thank you, Fox!"), ("panda", "And a book! Thank you, Owl!")],
            View(new(Place.Party), 1.5f, 200, 40,
                Parcel(1, -20, Foot, 400).Leaves(.6f), Parcel(0, 300, Foot, 330).Leaves(3),
                Birthday(-430, Pose.Clap, 1.35f).Does(Pose.Hold, .6f).Gets("⚽", .6f).Gets("📖", 3),
                Friend("fox", 600, Pose.Clap, 1.1f, Foot), Friend("owl", 830, Pose.Wave, .9f, Foot))),
        ([("panda", "A hat! And what is in this box?"), ("bear shy", "It's a cake. I ate only a small piece!")],
            View(new(Place.Party), 1.4f, -200, 40,
                Parcel(3, -130, Foot, 330).Leaves(.8f), Parcel(2, 200, Foot, 430).Leaves(3),
                Birthday(-520, Pose.Clap, 1.3f).Does(Pose.Hold, .8f).Gets("🎩", .8f).Gets("🍰", 3),
                Friend("bear", 620, Pose.Mouth, 1.25f, Foot).Feels(Feeling.Shy))),
        ([("panda", "And this is the smallest present. It's from Mouse."), ("panda", "It's a whistle!")],
            View(new(Place.Party), 1.8f, 0, 60,
                Parcel(4, 40, Foot, 170).Leaves(3.3f),
                Big("whistle #FFB02E", 40, -260, 400).Comes(3.3f),
                Birthday(-500, Pose.Kneel, 1.5f, -470).FacingRight(),
                Friend("mouse", 560, Pose.Clap, 1.5f, Foot))),
        ([("panda", "Peep! Peep! Peep!"), ("fox", "Oh no! Panda, please stop! It's very late.")],
            View(new(Place.Bedroom, Mood.Night), 1.4f, 200, 40,
                Friend("panda", -480, Pose.Dance, 1.25f, Foot, "whistle #FFB02E").Sounds("tune@flute:C7:0.15 -:0.1 C7:0.15 -:0.1 C7:0.4", .4f),
                Big("🎵", -230, 260, 150).Comes(.5f),
                Big("🎶", 0, 330, 170).Comes(.9f),
                Friend("fox", 480, Pose.Ears, 1.25f, Foot).Feels(Feeling.Tired))),
        ([("mouse", "Nobody can sleep now."), ("panda", "Then we can have a party all night! Peep!")],
            Page(new Backdrop(Place.Garden, Mood.Night),
                new Confetti(),
                Friend("pip", -760, Pose.Dance),
                Friend("mouse", -420, Pose.Stand, 1.2f).Feels(Feeling.Tired).Does(Pose.Jump, 2.6f),
                Friend("panda", 0, Pose.Dance, wears: "paper-crown"),
                Friend("fox", 440, Pose.Ears).Does(Pose.Dance, 3.4f),
                Friend("bear", 800, Pose.Drum, .9f))));

    public Node V2() => Song("pip", "balloons",
        ("Panda, Panda, it's your day!", Party(new(Place.Party), "🎂", Friend("panda", -430, Pose.Dance, wears: "paper-crown"), Friend("pip", 430, Pose.Sing))),
        ("Blow the candles out, hooray!", Party(new(Place.Garden, Mood.Evening), "🎂", Friend("panda", -430, Pose.Shout, wears: "paper-crown"), Big("💨", -215, 130, 150).Comes(.8f), Friend("pip", 430, Pose.Jump))),
        ("Here's a present, big and blue!",
            Party(new(Place.Street), "present #3F8BE0", Friend("fox", -430, Pose.Push).AtIt(), Friend("panda", 430, Pose.Clap, wears: "paper-crown"))),
        ("Here's a birthday hug for you!",
            Page(new Backdrop(Place.Hills, Mood.Evening),
                Together("bear", Pose.Hug, "panda", size: 1.15f),
                Big("💛", 0, 350, 150).Comes(.6f),
                Friend("pip", -650, Pose.Clap),
                Friend("fox", 650, Pose.Dance))));

    static Node Party(Backdrop place, Sprite thing, params IEnumerable<Node> others) => Page(place, [Figure(thing, 0, -150, 400), .. others]);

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
            Group("friends", 0, 0, World.Width, World.Height, friends.Select(f => Group(f.Who, 0, -60, 500, 700,
                new Shape { Color = Color.Clear },
                Group("friend", 0, -340, 0, 0, Friend(f.Who, 0, size: f.Size * 1.35f, y: 0)),
                Group("gift", 0, 0, 330, 330, Later("obj", Group("", 0, 0, 330, 330, Pic(f.Gift, 0, 0, 330)))),
                RightMark(500, 700),
                WrongSign(180)).Calls(part.buttonCallBack)))));
        // Whoever has just got something is there for one more present.
        Node[] rooms = [.. new Backdrop[] { new(Place.Party), new(Place.Garden), new(Place.LivingRoom, Mood.Evening), new(Place.Kitchen), new(Place.Park, Mood.Evening) }.Select(room => Later(Landscape(room)))];
        return Scene(part, AsOne([new C4_L06_V4_Guests
        {
            rooms = rooms,
            part = part,
            friends = [.. part.excerciseTrans["friends"].Children],
            there = ["pip,panda,mouse", "mouse,fox,panda", "panda,rabbit,fox", "panda,rabbit,mouse", "fox,mouse,rabbit"],
        }, .. rooms]), part.introTrans, part.excerciseTrans);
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
