namespace Kestova.Camps;

/// <summary>Pip has a flower for each friend that looks like them. Hedgehog gets a cactus.</summary>
public sealed class C5_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A flower for everyone", "🌷");

    public override Place[] Places => [Place.Garden, Place.Meadow, Place.Market, Place.Garden, Place.Hills, Place.Library, Place.Park, Place.Garden];

    public override string[] Hosts => ["pip", "rabbit", "mum", "bear"];

    static readonly Word[] words =
    [
        new("rose", "🌹", "The rose is red, and it smells good.", "What is red and smells good?"),
        new("tulip", "🌷", "The tulip is pink, like a little cup.", "What looks like a little pink cup?"),
        new("daisy", "🌼", "The daisy is white.", "Which flower is white?"),
        new("cactus", "🌵", "The cactus lives in the desert.", "What lives in the desert?"),
        new("bunch of flowers", "💐", "Mum gets a bunch of flowers.", "What does Mum get?"),
    ];

    public Node V1() => Story(
        ([("mum", "What a beautiful bunch of flowers! Who is it for?"), ("pip", "For everyone! Each friend gets one.")],
            Page(Place.Garden, Friend("mum", 430, Pose.Cheer), Friend("pip", -1150, holds: "💐", size: 1.1f).Walks(-230), Big("🦋", 0, 300, 130).Moves(-420, 330, 1, 3))),
        ([("pip", "Here is a rose, Bear. It's red, like your shirt."), ("bear", "Mmm! Can I eat it?")],
            Page(Place.Street, Friend("pip", -1150, holds: "🌹", size: 1.1f).Walks(-330).Gets("💐", 3.6f), Friend("bear", 240, Pose.Cheer).Gets("🌹", 3.6f))),
        ([("pip", "Mei, you get a tulip. It's pink, like your dress."), ("mei", "Thank you, Pip! I love tulips.")],
            Page(Place.Playground, Friend("pip", -1150, holds: "🌷", size: 1.1f).Walks(-250).Gets("💐", 3.8f), Friend("mei", 330, Pose.Wave, 1.1f).Gets("🌷", 3.8f), Big("❤️", 330, 330, 130).Comes(4.4f))),
        ([("pip", "And this daisy is for Panda. It's white, like you."), ("panda", "It looks like me! But where are its ears?")],
            Page(Place.Forest, Friend("pip", -1150, holds: "🌼", size: 1.1f).Walks(-330).Gets("💐", 3.8f), Friend("panda", 330, Pose.Wave).Gets("🌼", 3.8f))),
        ([("🦔", "And me? Nobody gives me flowers."), ("pip", "I do, Hedgehog! Close your eyes.")],
            Page(Place.Park, Friend("🦔", 380, size: .85f), Friend("pip", -1150, Pose.Wave, 1.1f).Walks(-330, 1.4f))),
        ([("🦔", "A cactus! It looks like me!"), ("pip", "Stop, Hedgehog! Don't hug it!")],
            Page(Place.Park, Friend("pip", -620, Pose.Cheer, 1.1f), Friend("🌵", -60, size: .95f).Comes(.2f), Friend("🦔", 620, size: .85f).Moves(330, Ground, 2.4f, 2.2f))),
        ([("🌵", "Ouch! That hurts!"), ("🦔", "Oh! I'm sorry, my friend.")],
            Page(Place.Park, Friend("pip", -620, Pose.Mouth, 1.1f), Friend("🌵", -60, size: .95f).Turns(14, .2f, .3f).Turns(-6, .6f, .3f).Turns(0, 1, .3f), Friend("🦔", 220, size: .85f).Moves(360, Ground, 1.8f, .6f), Big("💥", 90, -60, 170).Leaves(1.1f), Big("❤️", 150, 190, 150).Comes(2.4f))))
        .Speaks("🦔", with: "jun").Speaks("🌵", with: "mouse");

    public Node V2() => Song("rabbit", "captain",
        ("A rose for you, a rose for me!", Page(Place.Garden, Friend("rabbit", -430, Pose.Cheer), Figure("🌹", 120, -110, 380), Figure("🌹", 560, -110, 380))),
        ("A daisy for the busy bee!", Page(Place.Meadow, Friend("rabbit", -430, Pose.Point), Figure("🌼", 250, -110, 440), Figure("🐝", 520, 250, 210))),
        ("A tulip for the bear next door!", Page(Place.Street, Friend("rabbit", -630, Pose.Cheer), Figure("🌷", -215, -130, 360), Friend("bear", 240, Pose.Cheer))),
        ("A bunch of flowers, and one more!", Page(Place.Party, Friend("rabbit", -600, Pose.Cheer), Figure("💐", 20, 0, 520), Figure("🌻", 600, -90, 430))));

    public Node V3() => TellAndAsk(words);

    public Node V4() => Dialogue(
        ("pip", "Let's smell the roses, Bear!", "🌹"),
        ("bear", "Mmm! This rose smells like honey.", "🍯"),
        ("pip", "Honey? Roses don't smell like honey.", "🤔"),
        ("bear", "This one does. And it can sing: Zzzz!", "🎵"),
        ("pip", "Bear! That isn't the rose. That's a bee!", "🐝"),
        ("bear", "Ouch! My nose!", "👃"),
        ("pip", "Now your nose is red, like a rose.", "🌹"));

    public Node V5() => Shadows(words);

    public Node V6() => MatchThem(words);

    public Node V7() => NameThem([.. words.Take(4)]);

    public Node V8() => Closing(new CardQuizPart().Around([new Backdrop(Place.Garden), Group("wall", 0, 25, 1880, 800, new Shape { Color = "#FFF6E0", Bottom = "#FFE9C2", Radius = 50, Shadow = 12, Touchable = false }), .. new[] { 60f, -310 }.Select(y => Group("board", 0, y, 1820, 60, new Shape { Color = "#C98E5C", Bottom = "#A9704A", Radius = 24, Shadow = 12, Touchable = false }))],
            [
            ("rose", "🌹", -660, 225, 290), ("cactus", "🌵", -220, 225, 290), ("tulip", "🌷", 220, 225, 290), ("hedgehog", "🦔", 660, 205, 270),
            ("daisy", "🌼", -660, -145, 290), ("bunch of flowers", "💐", -220, -145, 290), ("sunflower", "🌻", 220, -145, 290), ("bee", "🐝", 660, -130, 230),
        ],
            [
            Ask("Bear gets a red flower. What is it?", "rose"), Ask("It lives in the desert, and it hurts when you hug it.", "cactus"), Ask("Mei gets a pink flower. What is it?", "tulip"), Ask("It isn't one flower. There are many!", "bunch of flowers"), Ask("Find the daisy.", "daisy"),
            Ask("Who loves his cactus?", "hedgehog"), Ask("Let's smell the roses! Where is one?", "rose"), Ask("Panda's flower is white. What is it?", "daisy"), Ask("Hedgehog has a cactus. Find it.", "cactus"), Ask("Find the tulip.", "tulip"),
        ]));
}
