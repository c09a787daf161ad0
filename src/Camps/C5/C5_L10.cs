using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip has a flower for each friend that looks like them. Hedgehog gets a cactus.</summary>
public sealed class C5_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A flower for everyone", "🌷");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Meadow,
        Place.Market,
        Place.Garden,
        Place.Hills,
        Place.Room,
        Place.Park,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "rabbit", "mum", "bear"];

    public override Word[] Words =>
    [
        new("rose", "🌹", "The rose is red, and it smells good.", "Which flower is as red as a heart?"),
        new("tulip", "🌷", "The tulip is pink, like a little cup.", "Which flower can be a cup for a bee?"),
        new("daisy", "🌼", "The daisy is white.", "Which flower is white, like a sheep?"),
        new("cactus", "🌵", "The cactus lives in the desert.", "Which one is happy without rain?"),
        new("bunch of flowers", "💐", "Mum gets a bunch of flowers.", "Which one has lots of flowers?"),
    ];

    public override Phrase[] Phrases => ["Let's smell the roses.", "Hedgehog has a cactus."];

    public override Phrase[] Tale => ["Pip gives each friend a flower that looks like them.",  "Hedgehog gets a cactus, and he loves it."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("rose bush", () =>
        [
            Pic("bush", 0, -30, 520),
            Pic("🌹", -150, 60, 190),
            Pic("🌹", 10, 160, 190),
            Pic("🌹", 140, 10, 190),
            Pic("🌹", -30, -60, 190),
        ]);
        Views.Bust("bear's flower", "#FFD9B0", "#FFF1DC", "bear", Feeling.Yummy, "🌹");
        Views.Bust("mei's flower", "#FFC9DE", "#FFEAF2", "mei", Feeling.Happy, "🌷");
        Views.Bust("panda's flower", "#BFE4FF", "#EAF6FF", "panda", Feeling.Surprised, "🌼");
        Views.Bust("mum's flowers", "#E2D2FF", "#F5EEFF", "mum", Feeling.Happy, "💐");
        Views.Paint("hedgehog's flower", "#FFE59A", "#FFF7DC", () =>
        [
            Views.Ground("#E8C27A"),
            Pic("🌵", 130, 20, 400),
            Pic("🦔", -90, -110, 330),
            Pic("❤️", -60, 150, 120),
        ]);
    }

    // Pip comes with a flower, and takes the next one out of her bunch.
    static Node Brings(Sprite flower, float to, float at = 3.8f) => Friend("pip", -1150, holds: flower, size: 1.1f).Walks(to).Gets("💐", at);

    public Node V1() => Story(
        ([("mum", "What a beautiful bunch of flowers! Who is it for?"), ("pip", "For everyone! Each friend gets one.")],
            Page(Place.Garden,
                Friend("mum", 430, Pose.Clap),
                Friend("pip", -1150, holds: "💐", size: 1.1f).Feels(Feeling.Proud).Walks(-230),
                Big("🦋", 0, 300, 130).Moves(-420, 330, 1, 3))),
        ([("pip", "Here is a rose, Bear. It's red, like your shirt."), ("bear", "Mmm! Can I eat it?")],
            Page(Place.Street,
                Brings("🌹", -330, 3.6f),
                Friend("bear", 240, Pose.Clap).Gets("🌹", 3.6f).Feels(Feeling.Hungry, 3.8f))),
        ([("pip", "Mei, you get a tulip. It's pink, like your dress."), ("mei", "Thank you, Pip! I love tulips.")],
            Page(Place.Playground,
                Brings("🌷", -60).Leaves(4.8f),
                Friend("mei", 330, Pose.Wave, 1.1f).Gets("🌷", 3.8f).Leaves(4.8f),
                Together("mei", Pose.Hug, "pip", 130, 1.1f).Appears(4.8f),
                Pic("🌷", 480, -280, 150).Turned(-60).Appears(4.8f))),
        ([("pip", "And this daisy is for Panda. It's white, like you."), ("panda", "It looks like me! But where are its ears?")],
            Page(Place.Forest,
                Brings("🌼", -330),
                Friend("panda", 330, Pose.Wave).Gets("🌼", 3.8f).Feels(Feeling.Surprised, 5))),
        ([("🦔", "And me? Nobody gives me flowers."), ("pip", "I do, Hedgehog! Close your eyes.")],
            Page(Place.Park,
                Friend("🦔", 300, size: .85f).FacingRight().Walks(480, .6f),
                Friend("pip", -1150, Pose.Wave, 1.1f).Walks(-330, 1.4f))),
        ([("🦔", "A cactus! It looks like me!"), ("pip", "Stop, Hedgehog! Don't hug it!")],
            Page(Place.Park,
                Friend("pip", -620, Pose.Cheer, 1.1f).Feels(Feeling.Scared, 3),
                Friend("🌵", -60, size: .95f).Comes(.2f),
                Friend("🦔", 620, size: .85f).Moves(330, Ground, 2.4f, 2.2f))),
        ([("🌵", "Ouch! That hurts!"), ("🦔", "Oh! I'm sorry, my friend.")],
            Page(Place.Park,
                Friend("pip", -620, Pose.Mouth, 1.1f).Does(Pose.Laugh, 2.6f),
                Friend("🌵", -60, size: .95f).Turns(14, .2f, .3f).Turns(-6, .6f, .3f).Turns(0, 1, .3f),
                Friend("🦔", 220, size: .85f).Moves(360, Ground, 1.8f, .6f),
                Big("💥", 90, -60, 170).Leaves(1.1f),
                Big("❤️", 150, 190, 150).Comes(2.4f))))
        .Speaks("🦔", with: "jun")
        .Speaks("🌵", with: "mouse");

    public Node V2() => Song("rabbit", "captain",
        ("A rose for you, a rose for me!",
            Page(Place.Garden,
                Friend("rabbit", -430, Pose.Dance),
                Figure("🌹", 120, -110, 380),
                Figure("🌹", 560, -110, 380))),
        ("A daisy for the busy bee!",
            Page(Place.Meadow,
                Friend("rabbit", -430, Pose.Clap),
                Figure("🌼", 250, -110, 440),
                Big("🐝", 620, 300, 210).Moves(330, 170, .3f, 1.6f))),
        ("A tulip for the bear next door!",
            Page(Place.Street,
                Friend("rabbit", -560, Pose.Hold, holds: "🌷").Walks(-80, .3f),
                Friend("bear", 330, Pose.Clap))),
        ("A bunch of flowers, and one more!",
            Page(Place.Party,
                Friend("rabbit", -600, Pose.Dance),
                Figure("💐", 20, 0, 520),
                Big("🌻", 600, -90, 430).Comes(1.2f))));

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Garden,
            Big("🌹", 200, -90, 470),
            Friend("fox", -110, Pose.Nose, .78f).Feels(Feeling.Happy).Moves(-30, Ground, .6f, .8f),
            Pic("❤️", 40, 60, 90).Comes(1.6f)),
        Page(Place.Garden,
            Big("🌷", 230, -90, 470),
            Friend("mouse", -90, Pose.Drink, 1.15f, holds: "🌷")),
        Page(Place.Meadow,
            Big("🌼", 220, -90, 450),
            Big("🐑", -430, -160, 370).Moves(-60, -160, .2f, 1.3f)),
        Page(Place.Desert,
            Big("🌵", 200, -90, 480),
            Big("🐪", -90, -140, 400)),
        Page(Place.Garden,
            Friend("mum", -90, Pose.Clap, .84f).Gets("💐", 1.5f).Feels(Feeling.Happy),
            Friend("pip", 600, holds: "💐", size: .85f).Moves(230, Ground, .1f, 1.2f).Does(Pose.Cheer, 1.5f)));

    public Node V4() => Dialogue(
        ("pip content holds 🌹 at -430", "Let's smell the roses, Bear!", "bear at 400"),
        ("bear yummy at 350", "Mmm! This rose smells like honey.", "🌹 at 250 60 size .75"),
        ("pip surprised holds 🌹", "Honey? Roses don't smell like honey."),
        ("bear listen", "This one does. And it can sing: Zzzz!", "🌹 at 190 130 size .75"),
        ("pip scared", "Bear! That isn't the rose. That's a bee!", "🐝 at 190 320 size .4, bear surprised"),
        ("bear worried nose", "Ouch! My nose!", "🐝 at 345 150 size .4, 🌹 at 150 -270 size .6 turns 80"),
        ("pip laughs at -120", "Now your nose is red, like a rose.", "🔴 at 345 112 size .3, 🌹 at 190 110 size .75 turns 0, 🐝 at 560 210 size .4"))
        .Behind(Pic("rose bush", -30, -150, 500));

    public Node V5() => Shadows(Words.Retold(
        "The rose says: Look, but don't touch!",
        "At night the tulip closes.",
        "Ten daisies make a crown for Pip.",
        "The cactus drinks only a little water.",
        "All together now: a bunch of flowers!"))
        .WithoutCards(SideBySide(5, 335).Select(Pot))
        .ToldOn(
            Grown("rose", Mood.Day,
                Friend("fox", -480, Pose.Point, 1.1f).Feels(Feeling.Happy).Feels(Feeling.Surprised, 1.6f).Does(Pose.Mouth, 1.6f),
                Big("🌹", 120, -80, 540)),
            Grown("tulip", Mood.Night,
                Friend("mouse", -480, Pose.Sleep, 1.2f),
                Big("closed tulip", 120, -90, 520)),
            Grown("daisy", Mood.Day,
                [
                    Friend("pip", -420, Pose.Clap, 1.2f).Feels(Feeling.Proud),
                    .. Enumerable.Range(0, 10).Select(i => (i, i - 4.5f)).Select(d => Pic("🌼",
                        -420 + d.Item2 * 31, 224 - d.Item2 * d.Item2 * 3.6f, 74).Comes(.2f + d.i * .2f)),
                    Big("🌼", 220, -90, 500),
                ]),
            Grown("cactus", Mood.Day,
                Friend("mei", -480, Pose.Stand, 1.1f),
                Big("🌵", 150, -90, 520),
                Big("watering-can", -160, 190, 260).Turns(-25, .5f, .4f),
                Pic("💧", -10, 130, 70).Comes(1).Moves(20, -20, 1.1f, .5f).Leaves(1.7f)),
            Grown("bunch of flowers", Mood.Day,
                Big("🌹", -700, 0, 260).Moves(60, 0, .3f, 1).Leaves(1.4f),
                Big("🌼", 700, 0, 260).Moves(60, 0, .3f, 1).Leaves(1.4f),
                Big("🌷", 0, 700, 260).Moves(60, 0, .3f, 1).Leaves(1.4f),
                Friend("mum", -560, Pose.Clap),
                Big("💐", 60, -60, 560).Comes(1.4f)));

    static Node Pot(float x) => Group("pot", x, 0, 0, 0,
        Cut($"M {Point(-95, 0)} L {Point(95, 0)} L {Point(68, 105)} L {Point(-68, 105)} Z", 10, "#E08A5A", "#B8623A").At(0, 112),
        Box(0, 109, 226, 40, 14, "#F0A070", "#D97B4C"));

    static Node Grown(string word, Mood mood, params IEnumerable<Node> with) => Page(new Backdrop(Place.Hills, mood),
    [
        .. with,
        Sign(word, 640, 330, 90),
    ]);

    // Photos in a flower shop: who got which flower?
    public Node V6()
    {
        string[] given = ["bear's flower", "mei's flower", "panda's flower", "hedgehog's flower", "mum's flowers"];
        var scene = MatchThem([.. Words.Retold(
            "The rose matches Bear's red shirt.",
            "Mei's tulip is as pink as her dress.",
            "Panda's daisy needs two black ears.",
            "Hedgehog has a cactus. They look like brothers!",
            "For Mum, with love from Pip!").Zip(given, (word, picture) => word with { Picture = picture })]);
        foreach (var photo in scene.Get<CardMatchPart>()!.cardImageItems) photo["face"]["Image"].Size = new(-24, -24);
        scene.Add(Group("shop", 0, 0, 0, 0,
            Box(0, 70, 1880, 740, 40, "#8FCB9B", "#5FA876"),
            Flat("shelf", 0, 128, 1900, 30, "#A9704A"),
            Flat("shelf", 0, -258, 1900, 36, "#A9704A"))).Lowered = true;
        return scene;
    }

    // A word is planted beside its little sign, and comes up at once.
    public Node V7()
    {
        const float soil = -150;
        static Node Bed(float x) => Oval(x, soil - 20, 330, 100, "#A9764F", "#7A5238");
        Node Planted(int i, Sprite flower, params IEnumerable<Node> guests)
        {
            var x = -645 + i * 430;
            return Wanted.For(Words[i].Text, x, 20, 380, 480,
                AsOne(
                    Bed(x),
                    Pic("🌱", x, soil + 40, 110),
                    Flat("post", x + 120, soil + 20, 18, 150, "#8A5A3C", 8),
                    Panel("sign", x + 120, soil + 120, 130, 130, Color.White, Pic(flower, 0, 0, 110))),
                [
                    Bed(x),
                    Pic(flower, x, soil + 190, 390).Grows(.25f, 0, .02f).Grows(1.08f, .1f, .6f).Grows(1, .7f, .2f),
                    .. guests,
                ]);
        }

        return Wanted.Words(Place.Park, [HighGround.Grass(-10)],
            [
                Planted(0, "🌹", Pic("🐝", -860, 350, 110).Moves(-560, 230, .6f, 1)),
                Planted(1, "🌷", Pic("🦋", 40, 400, 120).Moves(-150, 240, .6f, 1.1f)),
                Planted(2, "🌼", Oval(165, 210, 62, 62, "#39435C").Comes(1), Oval(275, 210, 62, 62, "#39435C").Comes(1.2f)),
                Planted(3, "🌵", Pic("🦔", 1150, -130, 200).Moves(790, -130, .5f, 1.2f), Pic("❤️", 770, 60, 100).Comes(1.8f)),
            ],
            ("rose", "Let's plant something red.", "Bzzz! The bee has found it."),
            ("cactus", "Now something green for Hedgehog.", "No hugs today! Oh, too late."),
            ("tulip", "Here comes a little pink cup.", "Good morning, butterfly!"),
            ("daisy", "And a white one for Panda.", "Look! It has ears, like Panda."));
    }

    // A garden in which everybody knows their own flower.
    public Node V8()
    {
        static Node Plant(string name, Sprite look, float x, float y, float size, params Node[] comes) =>
            Playing(name, x, y, size * .8f, size, Pic(look, x, y, size), [Pic(look, x, y, size).Wobbles(6, .1f), .. comes]);
        return Closing(new CardQuizPart().LooksFor(Place.Garden,
            [
                HighGround.Grass(30),
                Oval(-60, -60, 900, 130, "#A9764F", "#7A5238"),
                Table(660, -90, 330, 150),
                Host(),
            ],
            [
                Plant("rose", "rose bush", -340, 90, 330, Pic("🐻", -190, -60, 170).Moves(-200, 40, .1f, .4f), Pic("❤️", -200, 190, 90).Comes(.6f)),
                Plant("sunflower", "🌻", -30, 130, 360, Pic("☀️", -30, 420, 170).Comes(.2f)),
                Plant("cactus", PictureOf("cactus"), 290, 110, 340,
                    Pic("🎈", 140, -100, 120).Moves(190, 60, 0, .3f).Leaves(.3f),
                    Pic("💥", 200, 60, 130).Comes(.3f).Leaves(1)),
                Playing("bunch of flowers", 660, 160, 270, 260, Pic("💐", 660, 150, 240),
                    Friend("mum", 660, Pose.Hold, .66f, -190, "💐").Feels(Feeling.Happy),
                    Pic("❤️", 820, 190, 100).Comes(.3f)),
                Plant("tulip", PictureOf("tulip"), -300, -250, 220, Pic("🐝", -150, 0, 90).Moves(-300, -140, .1f, .6f)),
                Plant("daisy", PictureOf("daisy"), 40, -250, 220, Oval(-8, -160, 44, 44, "#39435C").Comes(.2f), Oval(86, -160, 44, 44, "#39435C").Comes(.4f)),
                Playing("hedgehog", 370, -250, 240, 190, Pic("🦔", 370, -250, 220),
                    Pic("hedgehog-ball", 370, -250, 180).Turns(-360, .1f, 1.2f).Moves(560, -250, .1f, 1.2f)),
                Playing("bee", 470, 330, 160, 160, Pic("🐝", 470, 330, 140),
                    Pic("🐝", 470, 330, 140).Moves(360, 400, .1f, .4f).Moves(250, 320, .5f, .4f).Moves(360, 250, .9f, .4f).Moves(470, 330, 1.3f, .4f)),
            ],
            ("It's red, and Bear puts his nose into it.", "rose"),
            ("It wants sun and sand, but no hugs.", "cactus"),
            ("It's pink, and a bee drinks from it.", "tulip"),
            ("Mum needs both hands for them.", "bunch of flowers"),
            ("It's small and white. Give it two black ears!", "daisy"),
            ("Whose back looks like a cactus?", "hedgehog"),
            ("It's yellow, and it looks for the sun.", "sunflower"),
            ("Who flies from flower to flower?", "bee"),
            ("No balloons, please! It's green all over.", "cactus"),
            ("Mei's dress is pink, and so is this flower.", "tulip")), Grows.House)
            .Ends("bear", "Flowers for everyone! And honey for me.");
    }
}
