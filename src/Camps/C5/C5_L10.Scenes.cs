/*
 * Builds a lesson about flowers: the overrides describe it, and V1 to V8 each return one activity
 * as a Node. The table in words is the common source, read by V3 and V5 to V8, where Retold swaps
 * in new sentences by position. V1, V2 and V4 are written out by hand and don't read it. Paint
 * registers the drawn rose bush when the module loads, before V4 asks for it by name. Brings
 * serves the story, Pot and Grown the shadows.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip has a flower for each friend that looks like them. Hedgehog gets a cactus.</summary>
public sealed class C5_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A flower for everyone", "🌷");

    /// <summary>
    /// Eight entries, as many as there are V methods. Garden is in it three times, so this is a
    /// list in order and not a set; don't fold the repeats together.
    /// </summary>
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

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so nobody has to call it.
    /// For that it must be static, without parameters or result, and not private. The name "rose
    /// bush" has to match the Pic in V4 letter by letter. The bush is listed first so that the four
    /// roses lie on top.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("rose bush", 512, () => Group("", 0, 0, 600, 600,
        Pic("bush", 0, -30, 520),
        Pic("🌹", -150, 60, 190),
        Pic("🌹", 10, 160, 190),
        Pic("🌹", 140, 10, 190),
        Pic("🌹", -30, -60, 190)));

    /// <summary>
    /// The order counts: V5, V6 and V7 give their sentences by position, and V7 cuts off the last
    /// entry. The texts count, too, because V5's signs and V8's answers repeat them as plain
    /// strings. A new word needs a sentence in each Retold that covers it, and a pot and a scene in
    /// V5.
    /// </summary>
    static readonly Word[] words =
    [
        new("rose", "🌹", "The rose is red, and it smells good.", "Which flower is as red as a heart?"),
        new("tulip", "🌷", "The tulip is pink, like a little cup.", "Which flower can be a cup for a bee?"),
        new("daisy", "🌼", "The daisy is white.", "Which flower is white, like a sheep?"),
        new("cactus", "🌵", "The cactus lives in the desert.", "Which one is happy without rain?"),
        new("bunch of flowers", "💐", "Mum gets a bunch of flowers.", "Which one has many flowers?"),
    ];

    // Pip comes with a flower, and takes the next one out of her bunch.
    static Node Brings(Sprite flower, float to, float at = 3.8f) => Friend("pip", -1150, holds: flower, size: 1.1f).Walks(to).Gets("💐", at);

    /// <summary>
    /// A flower changes hands when Pip's Gets and the friend's Gets have the same time. Bear's page
    /// passes 3.6 to both; Mei and Panda write out 3.8, the default of Brings, so a new default
    /// must be copied to them. At 4.8 Pip and Mei leave and the hugging pair appears in the same
    /// moment, with the tulip beside it. The cactus swings to 14, to -6 and back to 0, each turn
    /// starting .1 after the last has ended. Hedgehog and Cactus are emoji and borrow their voices
    /// at the end.
    /// </summary>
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
                Pic("🌷", 480, -280, 150).Tilted(60).Appears(4.8f))),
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

    /// <summary>
    /// One sung line goes with one page, and Rabbit is on all four. The bee flies down to (330,
    /// 170): its lower edge is then at 65, below the daisy's upper edge at 110, so it sits on the
    /// flower.
    /// </summary>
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

    /// <summary>
    /// The words go in as they are, so the sentences of the table are used here; V5 to V7 replace
    /// them.
    /// </summary>
    public Node V3() => TellAndAsk(words, Telling.Photos);

    /// <summary>
    /// Who, mood, pose and place are read from strings, so the compiler won't notice a misspelled
    /// one. Props are parted by commas. The rose falls over with "turns 80", and the next line
    /// needs "turns 0" to stand it up again. Bee and red nose share x 345, which is where Bear's
    /// nose is.
    /// </summary>
    public Node V4() => Dialogue(
        ("pip content holds 🌹 at -430", "Let's smell the roses, Bear!", "bear at 400"),
        ("bear yummy at 350", "Mmm! This rose smells like honey.", "🌹 at 250 60 size .75"),
        ("pip surprised holds 🌹", "Honey? Roses don't smell like honey."),
        ("bear listen", "This one does. And it can sing: Zzzz!", "🌹 at 190 130 size .75"),
        ("pip scared", "Bear! That isn't the rose. That's a bee!", "🐝 at 190 320 size .4, bear surprised"),
        ("bear worried nose", "Ouch! My nose!", "🐝 at 345 150 size .4, 🌹 at 150 -270 size .6 turns 80"),
        ("pip laughs at -120", "Now your nose is red, like a rose.", "🔴 at 345 112 size .3, 🌹 at 190 110 size .75 turns 0, 🐝 at 560 210 size .4"))
        .Behind(Pic("rose bush", -30, -150, 500));

    /// <summary>
    /// Sentences, pots and scenes are three lists of five in the order of words; change one and the
    /// others must follow. The ten daisies lie on a curve over Pip's head: d runs from -4.5 to 4.5,
    /// x from about -560 to -280, and y from 151 at the ends to 223 in the middle. In the last
    /// scene three flowers meet at (60, 0) at 1.3 and leave at 1.4, just as the bunch comes.
    /// </summary>
    public Node V5() => Shadows(words.Retold(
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
                Big("🌷", 120, -90, 520).Grows(.85f, .6f, 1.6f)),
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

    /// <summary>
    /// In the path y runs downwards, so the edge of 190 is the top and the one of 136 the foot. The
    /// rim is listed last and reaches from 89 to 129, which covers the body's upper edge at 112.
    /// </summary>
    static Node Pot(float x) => Group("pot", x, 0, 0, 0,
        Cut($"M {Point(-95, 0)} L {Point(95, 0)} L {Point(68, 105)} L {Point(-68, 105)} Z", 10, "#E08A5A", "#B8623A").To(0, 112),
        Box(0, 109, 226, 40, 14, "#F0A070", "#D97B4C"));

    /// <summary>
    /// The sign comes after the pieces, so nothing in a scene can cover the word. It stands at the
    /// upper right, and the scenes keep their big flowers left of it.
    /// </summary>
    static Node Grown(string word, Mood mood, params IEnumerable<Node> with) => Page(new Backdrop(Place.Hills, mood),
    [
        .. with,
        Sign(word, 640, 330, 90),
    ]);

    // They stand on the shelves of a flower shop.
    public Node V6()
    {
        // Five sentences for five words, by position: the third goes to the daisy. The result is
        // kept in a variable because the shop is still to be added.
        var scene = MatchThem(words.Retold(
            "The rose matches Bear's red shirt.",
            "Mei puts the tulip into her hair.",
            "Panda's daisy needs two black ears.",
            "Hedgehog has a cactus. They look like brothers!",
            "For Mum, with love from Pip!"));
        // The shop is added after the cards but belongs behind them, hence Lowered on what Add
        // returns. The wall reaches from -300 to 440, so both shelves lie within it, and they
        // stick out 10 on each side.
        scene.Add(Group("shop", 0, 0, 0, 0,
            Box(0, 70, 1880, 740, 40, "#8FCB9B", "#5FA876"),
            Flat("shelf", 0, 128, 1900, 30, "#A9704A"),
            Flat("shelf", 0, -258, 1900, 36, "#A9704A"))).Lowered = true;
        return scene;
    }

    /// <summary>
    /// The range makes a new array of the first four words and leaves out the bunch, so exactly
    /// four sentences follow. A word put in before the cactus would push the cactus out.
    /// </summary>
    public Node V7() => NameThem(words[..4].Retold(
        "Bear has one on his nose.",
        "Good night, little cup!",
        "Who picks it for Panda?",
        "No hugs today, thank you!"), tells: true);

    /// <summary>
    /// Eight cards, the five words and three more, for ten questions. Each answer must be the text
    /// of a card. Rose, tulip, daisy and cactus are asked for twice, so a card can be needed again
    /// after it was found; sunflower and bee are never the answer and only make the choice harder.
    /// </summary>
    public Node V8() => ClosingCards(Staging.Market, Grows.House,
        [.. words.Select(w => (w.Text, w.Picture)), ("hedgehog", "🦔"), ("sunflower", "🌻"), ("bee", "🐝")],
        ("It's as red as a strawberry.", "rose"),
        ("It wants sun and sand, but no hugs.", "cactus"),
        ("It's pink, and it closes at night.", "tulip"),
        ("Mum needs both hands for them.", "bunch of flowers"),
        ("It's small and white, and it lives in the grass.", "daisy"),
        ("Whose back looks like a cactus?", "hedgehog"),
        ("Let's smell the roses! Where is one?", "rose"),
        ("White arms, and a round orange face!", "daisy"),
        ("Don't touch it! It's green all over.", "cactus"),
        ("Mei's dress is pink, and so is this flower.", "tulip"));
}
