/*
 * Builds two card exercises, V3 and V4, as trees of nodes. Each hands ThreeWords a new part, a
 * sign with a label for the answer, a function that lays out a card, three sets of words and the
 * questions with their two pictures; ThreeWords fills the part's lists from these and returns the
 * scene. V3 makes its pictures with Wide and Widened, which keep to the left while the cards are
 * there and slide to the middle afterwards. V4 uses InTheWindow and ComesOut, which first show a
 * place inside a time machine and then let it fill the stage.
 */
namespace Kestova.Camps;

// Sentences about the year 2100. As soon as one is whole, it comes true.
public sealed partial class C10_L07
{
    /// <summary>A sentence of three words is built beside the picture that asks for it. When it's whole, the picture does what it says.</summary>
    static Node ThreeWords(C10_L07_V3 part, Place place, Node sign, Func<string, float, int, int, Node> card, string[][] sets, params (string Line, string Answer, Node Page, Node Then)[] asked)
    {
        // The label is found by the name "answer", so every sign needs such a node; V3 and V4 both
        // nest one in theirs.
        part._proanswer = sign["answer"].Get<Label>();
        // The words of an answer follow the order of the sets, joined by commas: "No!,It,won't."
        // takes one card from each of V4's three sets.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // Pages and problems come from the same list, so they share an index. "then" is wrapped in
        // a further Later because it shows the outcome, while "asks" belongs to the page from the
        // start.
        part.objarray = [.. asked.Select(a => Later(new Node("page") { With = { Named("asks", a.Page), Later("then", a.Then) } }.Fill()))];
        // Indexed by set, so there can be no more sets than colours; a fourth would throw an
        // IndexOutOfRangeException.
        Color[] colours = ["#FFE3E6", "#FFF1C9", "#DFF5D3"];
        // Built into a finished list here, as the nodes are read again for cardTransList and for
        // the scene and must be the same objects in both.
        part.cardObjarray = [.. sets.Select((set, i) =>
        {
            // The split measures a card of several words word by word. The cards of V3 and V4 have
            // one word each, so here it changes nothing.
            var letters = OneSize(set.SelectMany(word => word.Split(' ')), 240, 66);
            return Later(Group("words", 0, 0, 0, 0, set.Select((word, at) =>
            {
                // Passing the set's length lets a layout tell sets apart by size: V4 draws two
                // cards larger than three.
                var made = card(word, letters, at, set.Length);
                made.Get<Shape>()!.Color = colours[i];
                return made;
            })));
        })];
        // Goes through set after set: V4 has sets of two, three and two, so "He" is index 2 and
        // "will." is index 5.
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        // Keeps the order of the nodes above, so card n and node n stand for the same word.
        part.cards = [.. sets.SelectMany(set => set.Select(word => new Card { _identifier = word }))];
        return On(place, Scene(part, [.. part.objarray, sign, .. part.cardObjarray]));
    }

    /// <summary>A word with its picture beside or above it.</summary>
    static Node Written(Node card, float letters, Vector2 text, Vector2 room, Vector2 picture, float size)
    {
        var face = card["face"];
        // The size arrives already scaled by the caller, by .8 in V3 and by 1.3 for V4's sets of
        // two, because their cards leave different room for the text.
        face["text"].Get<Label>()!.FontSize = letters;
        (face["text"].Position, face["text"].Size) = (text, room);
        // Means compares the card's name character for character: "will" and "will." are both
        // listed, since V3 has the word in mid-sentence and V4 at the end. "It" has no case of its
        // own and gets Thing, and so would a misspelt word, without any error.
        face.Add(Pic(Means(card.Name), picture.X, picture.Y, size));
        return card;
    }

    /// <summary>The picture beside a written word.</summary>
    static Sprite Means(string word) => word switch
    {
        "Robots" => "🤖",
        "Cars" => "scenery/flying car",
        "People" => People,
        "Houses" => "🏠",
        "will" or "will." or "Yes!" => "👍",
        "won't" or "won't." or "No!" => "👎",
        "cook." => "🍳",
        "fly." => "flying-gull",
        "swim." => "🏊",
        "float." => "⛵",
        "He" => "👦🏻",
        "They" => Children,
        _ => Thing,
    };

    /// <summary>
    /// Keeps the pieces to the left, clear of V3's cards at x 735. They are scaled before the
    /// shift, so a sofa at 480 stands at 480 × .9 - 215 = 217.
    /// </summary>
    static Node Wide(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -215, -70, 0, 0, there).Sized(.9f));

    /// <summary>When the words are gone, all moves into the middle.</summary>
    static Node Widened(Backdrop place, params IEnumerable<IPiece?> there)
    {
        var page = Wide(place, there);
        // Looks the group up by the name Wide gave it. It slides from Wide's place to x 0 between
        // .1 and .7, so the sofa at 480 ends at 432.
        page["there"].Moves(0, -70, .1f, .6f);
        return page;
    }

    /// <summary>
    /// Cards stand in one column with a step of 206, shifted down by 35: four words at y 274, 68,
    /// -138 and -344, two at 68 and -138. Each pancake flies in two legs, the second starting as
    /// the first ends: one is at 150, 330 by .4 and at 400, 60 by .8, where it leaves, and the
    /// other does the same .5 later. At the beach six drops set out .25 apart, and each leaves 1
    /// after it came. The fox's car starts at 590, -230 on both bridge pages, so it doesn't jump at
    /// the swap.
    /// </summary>
    public Node V3() => ThreeWords(new C10_L07_V3(), Place.Kitchen,
        Panel("paper", -60, 452, 1000, 116, "#FFFDF5", Named("answer", Text("", 66, 0, 0, 1000, weight: 800))),
        (word, letters, i, count) => Written(CardNode(word, 410, 196, 735, ((count - 1) / 2f - i) * 206 - 35), letters * .8f, new(88, 0), new(-190, -20), new(-108, 0), 176),
        [["Robots", "Cars", "People", "Houses"], ["will", "won't"], ["cook.", "fly.", "swim.", "float."]],
        ("Mum is asleep, and the pot is boiling over! Who will cook?", "Robots,will,cook.",
            Wide(new(Place.Kitchen),
                Pic("cooks-hat", -150, 300, 230), Pic("frying-pan", 110, 300, 230),
                Furniture("small stove", -20, -290, 1.3f), Pic("boiling-pot", -20, 20, 330).Wobbles(5, .2f).Wobbles(5, 1),
                Robot(-470, Pose.Think, 1.15f),
                Furniture("sofa", 480, -215, 1.1f), Friend("mum", 480, Pose.Sit, .8f, -230).Feels(Feeling.Asleep)),
            Widened(new(Place.Kitchen),
                Friend("robot", -430, Pose.Cook, 1.15f, wears: "cook's cap"),
                AsOne(new[] { 0f, .5f }.Select(at => Pic("🥞", -60, 60, 190).Comes(at).Moves(150, 330, at, .4f).Moves(400, 60, at + .4f, .4f).Leaves(at + .8f))),
                Furniture("sofa", 480, -215, 1.1f),
                Friend("mum", 480, Pose.Eat, .8f, -230, "🥞"))),
        ("The bridge is broken! What will fly over the river?", "Cars,will,fly.",
            AtTheBridge(Wide, Friend("mei", 245, Pose.Shrug, .75f, -345), FlyingCar(590, -230, 500, Friend("fox", 0, Pose.Shrug, .42f, -60).InAHole())),
            AtTheBridge(Widened,
                FlyingCar(900, 250, 430).Moves(480, 330, .1f, 1.3f),
                FlyingCar(1000, -60, 430).Moves(560, 50, .3f, 1.3f),
                Friend("mei", 245, Pose.Cheer, .75f, -345),
                FlyingCar(590, -230, 500, Friend("fox", 0, Pose.Cheer, .42f, -60).InAHole()).Moves(-100, 260, 0, 1.3f).Moves(-250, 270, 1.4f, 2))),
        ("Who will swim to school?", "People,will,swim.",
            Wide(new(Place.UnderSea),
                Pic("🏫", 500, -90, 480),
                FlyingCar(110, -215, 370),
                Goggled(Friend("mei", -590, Pose.Wave, .95f).Wears(Clothes.Bathing)),
                Goggled(Friend("jun", -245, Pose.Hold, .95f, holds: "🎒").Wears(Clothes.Bathing))),
            Widened(new(Place.UnderSea),
                Pic("🏫", 540, -100, 620),
                Friend("mei", -560, Pose.Swim, 1, -40).FacingRight().Moves(-430, -10, 0, 2),
                Friend("jun", -250, Pose.Swim, 1, -330).FacingRight().Moves(-80, -300, 0, 2),
                Friend("🐙", 560, Pose.Wave, .6f, 170).Comes(.5f))),
        ("The water is coming, but the cat will stay dry at home! What will float?", "Houses,will,float.",
            Wide(new(Place.Beach),
                Robot(-560, Pose.Stand, .95f), FlyingCar(-190, -225, 400),
                HouseOfTheCat(330, -60, false)),
            Widened(new(Place.Sea),
                Flat("wave", 0, -330, 3200, 600, "#5DB5F2", 0),
                AsOne(Pic("🏠", -620, 0, 380).Floating(), SwimRing(-620, -155, 450)).Turned(4).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                HouseOfTheCat(300, 20, true).Turned(5).Moves(60, 20, .1f, 2.5f),
                Flat("wave", 0, -520, 3200, 560, "#5DB5F2", 0))),
        ("Everybody is in the water. Who won't swim?", "Robots,won't,swim.",
            Wide(new(Place.Beach),
                Robot(-430, Pose.Head, 1.2f).Feels(Feeling.Scared).Bobs(0, 50, .3f, .3f).Bobs(0, 50, 1.3f, .3f),
                InTheWaves()),
            Widened(new(Place.Beach),
                Oval(-360, -385, 760, 110, "#FF8FA3", "#F2657F"),
                Robot(-360, Pose.Shelter, 1.1f, y: -390).Feels(Feeling.Laughs).PutsOn("🕶️"),
                InTheWaves(),
                AsOne(Enumerable.Range(0, 6).Select(i => Pic("💧", 250, 40, 90).Comes(i * .25f).Moves(-150 - i * 70, 330, i * .25f, .5f).Moves(-330 - i * 50, 230, i * .25f + .5f, .3f).Leaves(i * .25f + 1))))),
        ("Oh no, the pans are on fire! Who won't cook again?", "People,won't,cook.",
            Wide(new(Place.Garden),
                Burns("dad", -590),
                Burns("mum", 20),
                Friend("robot", 620, Pose.Hold, .85f, holds: "🥞", wears: "cook's cap").Feels(Feeling.Proud)),
            Widened(new(Place.Garden),
                Friend("dad", -560, Pose.Cheer, 1).Feels(Feeling.Yummy),
                Friend("mum", -130, Pose.Clap, 1).Feels(Feeling.Happy),
                Friend("robot", 1200, Pose.Fly, 1.05f, -330, "whole-pizza", "cook's cap").Moves(470, -330, .1f, 1))));

    /// <summary>
    /// The flame is placed 290 to the right of the cook, on the side that is faced: a cook at -590
    /// has it at -300. The offset is fixed and doesn't follow the pose or the size.
    /// </summary>
    static Node Burns(string who, float x) => AsOne(
        Friend(who, x, Pose.Hold, .95f, holds: "frying-pan").FacingRight().Feels(Feeling.Scared),
        Pic("🔥", x + 290, 150, 220).Wobbles(8, .2f).Wobbles(8, .9f));

    /// <summary>Round the foot of whatever must not sink.</summary>
    static Node SwimRing(float x, float y, float width) => Group("swim ring", x, y, 0, 0,
        Box(0, 0, width, width * .2f, width * .1f, "#FF5D6C", "#D93A4C"),
        AsOne(SideBySide(3, width * .32f).Select(side => Box(side, 0, width * .13f, width * .2f, 6, "#FFFFFF", "#E4E9F5"))));

    /// <summary>
    /// The sails and the ring hang on the same flag, and each is null without it, so Group must
    /// accept nulls. The ring is 720 wide against the house's 620; SwimRing makes it a fifth as
    /// high, 144, with corners of 72, which rounds its ends fully.
    /// </summary>
    static Node HouseOfTheCat(float x, float y, bool sails) => Group("house", x, y, 0, 0,
        sails ? AsOne(
            Box(-110, 330, 20, 420, 8, "#8A5A2B"),
            Cut("M -125 -530 L -125 -190 L -420 -190 Z", 14, "#FFFDF5", "#FFD9DF"),
            Cut("M -95 -500 L -95 -250 L 90 -250 Z", 14, "#E5484D")) : null,
        Friend("🐈", 20, Pose.Sit, .6f, 165).Floating(),
        Pic("🏡", 0, 0, 620).Floating(),
        sails ? SwimRing(0, -260, 720) : null);

    /// <summary>The river comes from far away between its banks.</summary>
    static Node AtTheBridge(Func<Backdrop, IEnumerable<IPiece?>, Node> seen, params IEnumerable<Node> cars) => seen(new(Place.Meadow),
    [
        Cut("M -420 0 C -560 70 -230 90 -330 150 C -420 210 -860 240 -1000 640 L 330 640 C 250 330 20 240 -60 160 C -120 100 -420 60 -380 0 Z", 10, "#C9A268", "#B98E52"),
        Cut("M -412 4 C -530 74 -200 92 -290 152 C -380 215 -790 250 -900 640 L 230 640 C 160 340 -20 245 -100 165 C -160 105 -440 64 -390 4 Z", 10, "#6DBBE8", "#3F93CF"),
        Pic("broken-bridge", -350, -90, 900),
        .. cars,
    ]);

    /// <summary>Children and a fish in the sea.</summary>
    static Node InTheWaves() => AsOne(
        Friend("🐠", 640, Pose.Wave, .7f, 60).Bobs(0, 130, .2f, .5f).Bobs(0, 130, 1.7f, .5f),
        Pic("splash", 640, 10, 250),
        Friend("mei", 60, Pose.Swim, .75f, -170),
        Friend("jun", 400, Pose.Swim, .85f, -290));

    /// <summary>It shows another time in its window.</summary>
    static Node TimeMachine(float x, float y, float size, Node page) => Group("time machine", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Box(side * size * .36f, size * -.6f, size * .16f, size * .16f, 20, "#4B3A8C"),
            Box(side * size * .57f, size * .1f, size * .09f, size * .34f, 20, "#F5B92B"),
            Box(side * size * .3f, size * .6f, size * .03f, size * .14f, 4, "#4B3A8C"),
            Oval(side * size * .3f, size * .67f, size * .08f, size * .08f, "#FF5D7E"),
        }),
        Flat("machine", 0, 0, size * 1.1f, size * 1.1f, "#7C62D9", size * .24f),
        .. new Vector2[] { new(-.46f, .46f), new(.46f, .46f), new(-.46f, -.46f), new(.46f, -.46f) }.Select((at, i) => Oval(at.X * size, at.Y * size, size * .075f, size * .075f, i % 3 == 0 ? "#5CDB6B" : "#FFC93C")),
        Oval(0, 0, size * 1.02f, size * 1.02f, "#FFC93C", "#E8A01E"),
        InARing(page, size * .92f),
    ]);

    /// <summary>
    /// At 710 the page is 653.2 across on a disc of 724.2, which leaves a rim of 35.5. ComesOut
    /// carries on from there: its group starts near the machine, at x -400 and .36 of its size, and
    /// Moves and Grows run together from .1 for .7. As .36 × (1 / .36) is 1, both numbers have to
    /// change together.
    /// </summary>
    static Node InTheWindow(Node page) => Page(Place.Laboratory, TimeMachine(-385, -20, 710, page));

    /// <summary>What it showed comes out, and fills the stage.</summary>
    static Node ComesOut(Backdrop place, params IEnumerable<Node> there) => Page(place, Group("there", -400, 0, 0, 0, there).Sized(.36f).Moves(0, 0, .1f, .7f).Grows(1 / .36f, .1f, .7f));

    /// <summary>
    /// Three cards stand at (300, 175), (700, 175) and (500, -175); a fourth would land on the
    /// third. Two cards are taller and share a row at y 60. The cows jump by turns: Winged's last
    /// argument delays the second cow by .4, so jumps of .4 start at 0, .4, .9 and 1.3. Pepper
    /// scatters its grains by remainders, not by chance, so they lie the same way each time: i * 47
    /// % 150 gives 0, 47, 94, 141, 38 and so on.
    /// </summary>
    public Node V4() => ThreeWords(new C10_L07_V4(), Place.Laboratory,
        Flat("display", 500, 430, 620, 120, "#24315E", 30).With(Named("answer", Text("", 66, 0, 0, 600, 120, Color.Yellow, weight: 800))),
        (word, letters, i, count) => count > 2
            ? Written(CardNode(word, 385, 330, i < 2 ? 300 + i * 400 : 500, i < 2 ? 175 : -175), letters, new(0, -115), new(-20, -240), new(0, 42), 220)
            : Written(CardNode(word, 385, 460, 300 + i * 400, 60), letters * 1.3f, new(0, -160), new(-20, -340), new(0, 55), 290),
        [["Yes!", "No!"], ["He", "It", "They"], ["will.", "won't."]],
        ("The wheel is turning by itself! Will this car need a driver?", "No!,It,won't.",
            InTheWindow(View(City(Mood.Evening), 1.2f, 0, 0, FlyingCar(10, -80, 1000).Bobs(0, 40, .3f).Bobs(0, 40, 1.5f))),
            ComesOut(City(Mood.Evening),
                Friend("owl", -700, Pose.Wave, 1, -400).Feels(Feeling.Surprised),
                FlyingCar(130, -100, 1150, Friend("panda", 185, Pose.Stand, .62f, -60).Feels(Feeling.Asleep).InAHole().Turned(-12)),
                Pic("💤", 130, 330, 170))),
        ("They have books and pencils. Will they learn on the moon?", "Yes!,They,will.",
            InTheWindow(View(Place.Space, 1, 0, 0, Pic("🏫", 0, 130, 520), Friend("mei", -230, Pose.Hold, 1, -430, "📚"), Friend("jun", 250, Pose.Hold, 1, -430, "📖"), Pic("✏️", 10, 20, 190).Bobs(0, 60, .3f, .8f))),
            ComesOut(new(Place.Space),
                Friend("owl", -620, Pose.PointUp, .9f, -400),
                Pic("🏫", 60, 0, 560),
                Friend("mei", -180, Pose.Read, 1.05f, -400),
                Friend("jun", 430, Pose.Write, 1.05f, -400),
                Pic("✏️", 720, 90, 170).Turned(30).Bobs(0, 60, .9f, .8f))),
        ("There's pepper on Fox's nose! Will he sneeze?", "Yes!,He,will.",
            InTheWindow(View(Place.Kitchen, 1.2f, 0, 60, Friend("fox", 0, Pose.Shrug, 1.5f, -560).Feels(Feeling.Worried), Pepper(210, 330))),
            ComesOut(new(Place.Kitchen),
                Friend("fox", -480, Pose.Sneeze, 1.35f, -420).FacingRight(),
                Pic("💨", -60, 60, 330).Mirrored().Moves(40, 60, .8f, 1),
                Friend("owl", 420, Pose.Fall, 1.05f, -400).Floating().Moves(560, -370, .8f, 1),
                Pic("🎩", 250, 230, 190).Turned(30).Moves(380, 290, .8f, 1))),
        ("These cows are much too heavy! Will they fly?", "No!,They,won't.",
            InTheWindow(View(Place.Hills, 1.2f, 0, 60, Winged(-265, 1, 0), Winged(195, 1, .4f))),
            ComesOut(new(Place.Hills),
                Oval(-330, -330, 1080, 250, "#7CCBF5", "#3F93CF"),
                AsOne(new[] { -590f, -90 }.SelectMany((x, i) => new[] { Friend("🐄", x, Pose.Cheer, 1, -370).Feels(Feeling.Surprised).Floating(), Pic("splash", x, -300, 480).Floating() })),
                Judge("🦆", 400, .75f, "10"),
                Judge("owl", 730, .9f, "9"))),
        ("Once … zzz. No power! Will the robot finish its story?", "No!,It,won't.",
            InTheWindow(View(Place.Library, 1.2f, 0, 60, Robot(-130, Pose.Read, 1.35f, y: -480).Feels(Feeling.Asleep), Pic("🪫", 290, -60, 330), Pic("💤", 180, 290, 170))),
            ComesOut(new(Place.Library),
                Robot(-560, Pose.SitOnTheGround, 1.15f, y: -400).Feels(Feeling.Asleep),
                Friend("🐉", 0, Pose.Hold, 1.2f, -410, Storybook),
                Friend("owl", 540, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Happy))));

    /// <summary>It falls out of its shaker.</summary>
    static Node Pepper(float x, float y) => AsOne(
    [
        Pic(Dyed("🧂", "#55505C"), x, y, 270).Turned(130).Wobbles(12, .2f).Wobbles(12, 1),
        .. Enumerable.Range(0, 14).Select(i => Oval(x - 60 - i * 47 % 150, y - 120 - i * 61 % 260, 18, 18, "#3A3A44")),
    ]);

    /// <summary>She has a feather at each ear, and jumps.</summary>
    static Node Winged(float x, float size, float at) => Group("winged", x, -420, 0, 0,
        Friend("🐄", 0, Pose.Cheer, size, 0),
        Feather("#E5484D", -150 * size, 560 * size).Mirrored().Turned(-20),
        Feather("#3B8BEA", 150 * size, 560 * size).Turned(20)).Bobs(0, 70, at, .4f).Bobs(0, 70, at + .9f, .4f);

    /// <summary>
    /// The size is fixed at 250: Winged scales where the feathers stand, 150 to each side and 560
    /// up at size 1, but not the feathers.
    /// </summary>
    static Node Feather(string colour, float x, float y) => Pic(Dyed("🪶", colour), x, y, 250);

    /// <summary>Whoever jumps into the pond gets points.</summary>
    static Node Judge(string who, float x, float size, string points) => AsOne(
        Friend(who, x, Pose.Cheer, size, -400),
        Flat("points", x, -300, 190, 150, "#FFFDF5", 20, Text(points, 100, 0, 0, 190, 150, weight: 800)));

    static readonly Sprite RedShoe = Dyed("👟", "#E5303F");
}
