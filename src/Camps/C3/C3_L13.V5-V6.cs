/*
 * Builds two activities about stripes, spots, horns and shells. V5 sets an evening scene by the
 * water in which a question asks for two animals at once, and it ties answers to animals by name
 * alone: the text beside a question repeats names given to Playing. V6 turns five riddles into
 * pages with a missing word and takes the word for page i from Words[i], so its rows must keep the
 * order of Words. Both return a finished Node.
 */
namespace Kestova.Camps;

// In the evening all come to the water, and at night the fence gets its names.
public sealed partial class C3_L13
{
    // A horn is good for catching things, and very big cats play as small ones do.
    public Node V5()
    {
        // The hour goes to the backdrop and, in the last call, to the whole scene, so both must
        // get one value. In the moves below, the last two numbers are start and length: the
        // leopard's first move runs from .1 to .35, the second takes over at .35 and ends at .7,
        // just before the leopard stands at .75.
        const Mood hour = Mood.Evening;
        return new TwoTapPart2().LooksFor(Place.Hills,
            [
                Landscape(new(Place.Hills, hour), 1.5f, -120, 130),
                Oval(60, -150, 1330, 400, "#FFD9B8", "#7C9BE0"),
                Oval(60, -130, 1180, 330, "#FFE3C8", "#8FB2F0"),
                Pic("🪨", -490, -10, 560),
                Stroke("M 0 0 C -160 -50 -330 -10 -620 -50", 62, "#9A6A4C", "#6E4434").At(960, 150),
                Near("bough", 760, 430, 620).Mirrored().Lit("#FFD2C0"),
            ],
            [
                Playing("goat", -540, 230, 260, 280,
                    Friend("🐐", -540, Pose.Stand, .6f, 110),
                    Friend("🐐", -540, Pose.Cheer, .6f, 110),
                    Pic("🍩", -540, 560, 130).Moves(-540, 395, .1f, .4f)),
                Playing("zebra", -180, 170, 300, 300,
                    Friend("🦓", -180, Pose.Bow, .72f, 35),
                    Pic("⛱️", -170, 215, 460).Comes(.2f),
                    Friend("🦓", -180, Pose.Lie, .72f, 35).Feels(Feeling.Content)),
                Playing("rhino", 190, 160, 320, 300,
                    Friend("🦏", 190, Pose.Stand, .75f, 20),
                    Friend("🦏", 190, Pose.Cheer, .75f, 20),
                    Pic("🛟", 215, 560, 150).Moves(215, 345, .1f, .4f)),
                Playing("leopard", 640, 290, 330, 240,
                    Friend("🐆", 640, Pose.Lie, .75f, 175).Floating(),
                    Pic("💦", 430, 20, 260).Comes(.7f).Sounds("fx:splash", .7f),
                    Friend("🐆", 640, Pose.Jump, .65f, 175).Floating().Moves(540, 300, .1f, .25f).Moves(430, -230, .35f, .35f).Does(Pose.Stand, .75f)),
                Playing("turtle", 30, -180, 260, 180,
                    AsOne(Pic("🪵", 30, -230, 300), Friend("🐢", 30, Pose.Stand, .55f, -210)),
                    Pic("🪵", 30, -230, 300),
                    Pic("🐢", 30, -110, 220).Turns(180, 0, .4f).Turns(900, .4f, 1.4f)),
                Playing("tiger", -650, -210, 400, 330,
                    Friend("🐅", -625, Pose.Lie, .84f, -360),
                    Friend("🐅", -625, Pose.Stand, .84f, -360).Feels(Feeling.Laughs),
                    Pic("🧶", -850, -320, 140).Moves(-850, 40, .1f, .5f).Moves(-850, -320, .6f, .5f).Moves(-850, 0, 1.1f, .5f)),
                Playing("snail", -290, -190, 220, 240,
                    AsOne(Pic("🍄", -290, -270, 240), Friend("🐌", -290, Pose.Stand, .55f, -200)),
                    Pic("🍄", -290, -270, 240),
                    Pic("🐌", -290, -110, 240).Mirrored(),
                    Pic("🚪", -335, -125, 90).Comes(.2f)),
                Playing("ladybird", 760, -130, 300, 260,
                    AsOne(Pic("🌻", 760, -260, 560).Floating(), Friend("🐞", 760, Pose.Stand, .7f, -190).Floating()),
                    Pic("🌻", 760, -260, 560).Floating(),
                    Friend("🐞", 760, Pose.Fly, .7f, -190).Floating().Moves(600, 60, .1f, .6f).Moves(850, 90, .7f, .5f).Moves(760, -190, 1.3f, .5f)),
            ],
            ("Find two animals with stripes.", "zebra,tiger"),
            ("Find two animals with spots.", "leopard,ladybird"),
            ("Find two animals with a shell.", "snail,turtle"),
            ("Find two animals with horns.", "rhino,goat"),
            ("Find two very big cats!", "leopard,tiger")).In(hour);
    }

    /// <summary>
    /// The order of the rows is the rule here: row 0 is answered by Words[0], stripes, and row 4 by
    /// Words[4], fence. A sixth row would reach past the end of Words and throw.
    /// </summary>
    public Node V6()
    {
        (string Line, Place Place, Node Then)[] pages =
        [
            ("They are black and white. What are they?", Place.Zoo, Friend("🦓", 0, Pose.Wave, .52f, -112)),
            ("A leopard has them. What are they?", Place.Jungle, Friend("🐆", 0, Pose.Stand, .62f, -112).Feels(Feeling.Laughs)),
            ("A rhino has one on its nose. What is it?", Place.River, AsOne(Friend("🦏", 0, Pose.Stand, .55f, -112), Pic("🍩", -80, 330, 90).Moves(-80, 90, .2f, .4f))),
            ("You can find one on the beach. What is it?", Place.Meadow, AsOne(Friend("🐌", 0, Pose.Stand, .62f, -112).Feels(Feeling.Happy), Pic("🎶", 120, 130, 110).Comes(.5f))),
            ("A horse can jump over it. What is it?", Place.Farm,
                AsOne(Friend("fox", -75, Pose.Cheer, .45f, -112), Friend("🐄", 75, Pose.Cheer, .45f, -112).Comes(.8f), Pic(PictureOf("fence"), 0, -50, 300))),
        ];
        return MissingWords.Ask(new NamedHere(), Place.Zoo, [.. pages.Select((page, i) =>
        {
            // All that can be read is there, so only the question tells what to look for.
            var (word, one, other) = (Words[i], Words[(i + 1) % 5].Text, Words[(i + 2) % 5].Text);
            // The wrong words are the next two, counted round modulo 5, so the page for fence gets
            // stripes and spots. Until the word is found, the names from Among show as pictures
            // 430 apart, at -650, -220 and 210 for the first three. Once it is found, the row's
            // own node shows at 2.3 times its size, so feet drawn at -112 land at -59 - 258, about
            // -317.
            return new MissingWord(page.Line, word.Text, $"{one}, {other}", word.Sentence, page.Place, found => found
                ? [new Node("near") { Position = new(-150, -59), Scale = new(2.3f), With = { page.Then } }]
                : Among(word.Text, i + 1, one, other).Select(IPiece? (name, at) => Pic(PictureOf(name), -650 + at * 430, -110, 410)));
        })]);
    }
}
