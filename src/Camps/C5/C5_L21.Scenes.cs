/*
 * Puts together a lesson in eight steps, V1 to V8, about a squirrel who loses her acorns: a
 * six-page story, a talk, exercises on five words, a search and a closing round. The table of
 * words feeds V2, V3, V6 and V7, while V1 and V4 pass through Speaking to get their voices. V5 is
 * wired by hand: one table of hiding spots yields the questions, the cards and the nodes on the
 * scene, and the spot's name ties the three together.
 */
namespace Kestova.Camps;

/// <summary>Squirrel hides her acorns so well that nobody can find them, not even she.</summary>
public sealed class C5_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Squirrel's autumn", "🐿️");

    public override Place[] Places => [Place.Forest, Place.Park, Place.Paper, Place.Mountains, Place.Forest, Place.Library, Place.Garden, Place.CampSite];

    public override string[] Hosts => ["owl", "rabbit", "bear", "mei"];

    static readonly Word[] words =
    [
        new("squirrel", "🐿️", "The squirrel has a big, soft tail.", "Who has a big, soft tail?"),
        new("acorn", "acorn", "The acorn has a little hat.", "What has a little hat?"),
        new("forest", "forest", "There are many trees in the forest.", "Where are many trees?"),
        new("deer", "🦌", "The deer has long legs.", "Who has long legs?"),
        new("badger", "🦡", "The badger is black and white.", "Who is black and white?"),
    ];

    static Backdrop Autumn => new(Place.Forest, Mood.Evening);

    /// <summary>
    /// The factor keeps the animals in proportion: at the same size argument the deer (1.35) stands
    /// about 1.6 times as big as the squirrel (.85), and the badger lies between them.
    /// </summary>
    static Node Squirrel(float x, float size = 1) => Friend("🐿️", x, size: size * .85f);

    static Node Deer(float x, float size = 1) => Friend("🦌", x, size: size * 1.35f);

    static Node Badger(float x, float size = 1) => Friend("🦡", x, size: size);

    /// <summary>
    /// The keys must be the same strings that the story and the dialogue use for their speakers. V4
    /// has no badger line, but shares the mapping with V1.
    /// </summary>
    static Node Speaking(Node scene) => scene.Speaks("🐿️", with: "mouse").Speaks("🦌", with: "rabbit").Speaks("🦡", with: "bear");

    /// <summary>
    /// The hole positions -420, 30 and 480 are written twice on the second page, for the holes and
    /// for Hidden, so change both. Squirrel halts 190 to the left of each hole, at .9, 2.5 and 4.1,
    /// and the acorn drops .3 later: for i = 1 at 1.2 + 1.6 = 2.8. Acorns and trees stand in two
    /// rows of six, with i % 6 as the column, so acorn 7 lands at x -190, y -300. Both counts must
    /// stay twelve, because the lines say so.
    /// </summary>
    public Node V1() => Speaking(Story(
        ([("🐿️", "It's autumn! Let's find some acorns."), ("🦌", "Look! Here are twelve acorns.")],
            Page(Autumn, [Squirrel(-1150).Walks(-560), Deer(560), Big("🍂", -250, 330, 120).Moves(-420, 60, .4f, 3), Big("🍁", 300, 380, 110).Moves(90, 130, 1, 3), .. Enumerable.Range(0, 12).Select(i => Figure("acorn", -290 + i % 6 * 100, i < 6 ? -210 : -300, 95).Comes(2.4f + i * .12f))])),
        ([("🐿️", "One here, one there, and one here. Nobody can find them!")],
            Page(Autumn, [.. new[] { -420, 30, 480 }.Select(x => Pic("🕳️", x, -265, 200)), Squirrel(-860).Moves(-610, Ground, .2f, .7f).Moves(-160, Ground, 1.7f, .8f).Moves(290, Ground, 3.3f, .8f), .. new[] { -420, 30, 480 }.SelectMany(Hidden)])),
        ([("🐿️", "It's winter, and I'm hungry. Where are my acorns?"), ("🦌", "Are they under the snow?")],
            Page(new Backdrop(Place.Forest, Mood.Snow), Squirrel(-420), Deer(480), Big("❓", -420, 230, 190).Comes(2), Big("❄️", 60, -230, 190).Comes(4))),
        ([("🐿️", "Not here! And not here! Oh, what is this?"), ("🦌", "It's Bear's old shoe.")],
            Page(new Backdrop(Place.Forest, Mood.Snow), Squirrel(-300).Moves(-300, Ground + 90, .3f, .25f).Moves(-300, Ground, .6f, .25f).Moves(-60, Ground + 90, 1.3f, .25f).Moves(-60, Ground, 1.6f, .25f),
                Deer(620), Big("💨", -560, -200, 200).Comes(.5f).Leaves(1.2f), Big("💨", -320, -200, 200).Comes(1.5f).Leaves(2.2f), Big("👞", 230, -250, 210).Comes(2.4f).Moves(230, -60, 2.5f, .4f).Moves(230, -265, 3, .4f))),
        ([("🦡", "Come in, Squirrel! I have hot soup for you."), ("🐿️", "Thank you, Badger. You are a good friend!")],
            Page(Place.Cave, Badger(520, 1.25f), Table(60, Ground + 60, 480, 190, "#FF9F7A"), Figure("🍲", 60, -85, 230), Squirrel(-1150).Walks(-480, .6f), Big("❤️", 20, 250, 170).Comes(4))),
        ([("🐿️", "It's spring! Look, twelve little trees! Who did that?"), ("🦡", "You did, Squirrel! Those are your acorns.")],
            Page(Place.Meadow, [Big("☀️", 700, 340, 240), .. Enumerable.Range(0, 12).Select(i => Figure("🌳", -400 + i % 6 * 160, i < 6 ? -90 : -255, 175).Comes(.6f + i * .16f)), Squirrel(-720), Badger(730)]))));

    // An acorn falls into its hole, and a leaf lies down on it.
    static Node[] Hidden(int x, int i) =>
    [
        Figure("acorn", x, -120, 120).Comes(1 + i * 1.6f).Moves(x, -265, 1.2f + i * 1.6f, .4f).Leaves(1.6f + i * 1.6f),
        Figure("🍂", x, 60, 170).Comes(1.5f + i * 1.6f).Moves(x, -250, 1.5f + i * 1.6f, .7f),
    ];

    public Node V2() => TellAndAsk(words);

    public Node V3() => Shadows(words);

    public Node V4() => Speaking(Dialogue(
        ("🐿️", "Deer, can you help me? I can't find my acorns.", "acorn"),
        ("🦌", "Of course. I have long legs, and I can see everything.", "👀"),
        ("🐿️", "Great! And I have a map of the forest.", "🗺️"),
        ("🦌", "A map? Good! Where is it?", "🤔"),
        ("🐿️", "It's in a very good place.", "🕳️"),
        ("🦌", "Where?", "❓"),
        ("🐿️", "With my acorns!", "acorn")));

    /// <summary>
    /// X and Y place a spot on the scene, but AcornX and AcornY count from the spot itself: the
    /// mushroom's acorn lies at -370 + 95 = -275 and -210 - 80 = -290.
    /// </summary>
    public Node V5()
    {
        (string Name, Sprite Thing, string Line, string Reply, float X, float Y, float Size, float AcornX, float AcornY)[] spots =
        [
            ("basket", "🧺", "Let's look in the basket.", "Hello, acorn!", -740, -200, 270, 0, 130), ("mushroom", "🍄", "Is there one under the mushroom?", "Yes! Here is one.", -370, -210, 270, 95, -80), ("boot", "🥾", "Look in the boot!", "Yes! But whose boot is it?", 370, -210, 260, 60, 130),
            ("nest", "🪹", "The nest is empty. Or is it?", "An egg? No, it's an acorn!", 40, 190, 300, 20, 70), ("stone", "🪨", "Maybe there is one behind the stone.", "Yes! There it is.", 730, -200, 280, -130, 60), ("leaves", "🍂", "And now look under the leaves.", "One more! Squirrel is happy.", 20, -230, 250, 0, -20),
        ];
        // Questions come in another order than the table: mushroom, stone, basket, nest, leaves,
        // boot. A new spot needs its index here too, or nobody asks for it, and moving a row
        // changes what an index means.
        var part = new C5_L21_V5 { problems = [.. new[] { 1, 4, 0, 3, 5, 2 }.Select(i => Ask(spots[i].Line, spots[i].Name))] };
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Name, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        // Later pieces cover earlier ones, so the acorn comes before the thing that hides it and
        // peeks out at the side: the mushroom's reaches 95 + 75 = 170 from the middle, past the
        // picture's 135.
        part.cardTransList = [.. spots.Select(s => Group(s.Name, s.X, s.Y, s.Size, s.Size, new Shape { Color = Color.Clear },
            Later("right", Group("", s.AcornX, s.AcornY, 150, 150, new Sparkling(), new PopUp(), Pic("acorn", 0, 0, 150))), Pic(s.Thing, 0, 0, s.Size), WrongSign(s.Size * .6f)))];
        // The list must be filled before this line, since the spread reads it here. The part and
        // the scene then hold the same nodes, and the tree comes first so that it stays behind
        // them.
        var scene = Scene(part, [Pic("🌳", 40, 110, 760), .. part.cardTransList]);
        return On(Place.Forest, scene).In(Mood.Evening);
    }

    public Node V6() => TapAndSee(words, Then.FallsIn);

    /// <summary>
    /// Index 3 is the deer, so a new row above it in the table changes the word to spell.
    /// </summary>
    public Node V7() => Spell(words[3], "b");

    /// <summary>
    /// Ten questions go to eight cards, and acorn and badger are asked for twice. An answer must
    /// repeat a card's name letter for letter.
    /// </summary>
    public Node V8() => ClosingCards(
        [("squirrel", "🐿️"), ("acorn", "acorn"), ("forest", "forest"), ("deer", "🦌"), ("badger", "🦡"), ("soup", "🍲"), ("shoe", "👞"), ("little tree", "🌱")],
        ("Who has long legs?", "deer"), ("Let's find some acorns! Tap the acorn.", "acorn"), ("Who is black and white, and a good friend?", "badger"), ("There are many trees. Where are we?", "forest"), ("Who has a big, soft tail?", "squirrel"),
        ("It's winter. What does Badger have for Squirrel?", "soup"), ("What comes up in spring, where the acorns were?", "little tree"), ("It isn't an acorn. It's Bear's! What is it?", "shoe"), ("It has a little hat. What is it?", "acorn"), ("Find the badger.", "badger"));
}

/// <summary>What was found stays in sight.</summary>
public class C5_L21_V5 : CardQuizPart
{
    protected override bool KeepsMarks => true;
}
