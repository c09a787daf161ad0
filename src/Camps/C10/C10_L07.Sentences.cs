/*
 * Builds three exercises about the future as trees of nodes: V3 and V4 put a three-word sentence
 * together from cards, and V9 fills a gap in a written one. V3 and V4 each give ThreeWords a part,
 * a sign, a card layout, three sets of words and their questions; it fills the part's lists and
 * returns the scene. A question brings two pages, one that asks and one that shows the outcome: V3
 * makes them with Wide and Widened, V4 with InTheWindow and TumblesOut. V9 hands its pages to
 * OnPages, then livens up the growing robot and adds the farewell.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Sentences about the year 2100. As soon as one is whole, it comes true.
public sealed partial class C10_L07
{
    /// <summary>A sentence of three words is built beside the picture that asks for it. When it's whole, the picture does what it says.</summary>
    static Node ThreeWords(C10_L07_V3 part, Place place, Node sign, Func<string, float, int, int, Node> card, string[][] sets, params (string Line, string Answer, Node Page, Node Then)[] asked)
    {
        part._proanswer = sign["answer"].Get<Label>();
        // An answer names one word from each set, in the order of the sets, with commas between
        // them. Spaces stay free for use inside a word, as in "Cars,won't,need drivers.".
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // Runs through the questions in the same order as the line above, so page n belongs to
        // problem n. Both pictures are children of one page; "then" has a Later of its own, as it
        // must wait for the whole sentence.
        part.objarray = [.. asked.Select(a => Later(new Node("page") { With = { Named("asks", a.Page), Later("then", a.Then) } }.Fill()))];
        // One colour for each set, picked by the set's index. A fourth set would run past the end
        // and throw, so it would need a colour here.
        Color[] colours = ["#FFE3E6", "#FFF1C9", "#DFF5D3"];
        // The spread builds the groups at once. They are read twice more below, and a lazy query
        // would make new cards each time, so the listed cards would no longer be the ones in the
        // scene.
        part.cardObjarray = [.. sets.Select((set, i) =>
        {
            // One letter size serves the whole set. Words are split at spaces first, so "need
            // drivers." is measured as two short words and not as one long line.
            var letters = OneSize(set.SelectMany(word => word.Split(' ')), 240, 66);
            return Later(Group("words", 0, 0, 0, 0, set.Select((word, at) =>
            {
                // The card function gets the word's index and the size of its set, so V3 and V4
                // can place two words and four words differently while ThreeWords knows neither
                // layout.
                var made = card(word, letters, at, set.Length);
                made.Get<Shape>()!.Color = colours[i];
                return made;
            })));
        })];
        // Flattens the groups in set order. With sets of four, two and four words, index 4 is the
        // card "will" and index 6 is the first ending.
        part.cardTransList = [.. part.cardObjarray.SelectMany(set => set.Children)];
        // Lists the words in the same order as the nodes above, so a Card and its node share an
        // index; change both lines together.
        part.cards = [.. sets.SelectMany(set => set.Select(word => new Card { _identifier = word }))];
        // The part's lists are full before Scene gets it. The sign and the cards come after the
        // pages so that they lie over the pictures.
        return On(place, Scene(part, [.. part.objarray, sign, .. part.cardObjarray]));
    }

    /// <summary>A word with its picture beside or above it.</summary>
    static Node Written(Node card, float letters, Vector2 text, Vector2 room, Vector2 picture, float size)
    {
        // Needs a card that already has a "face" with a "text" in it. The card is changed in place
        // and handed back.
        var face = card["face"];
        face["text"].Get<Label>()!.FontSize = letters;
        (face["text"].Position, face["text"].Size) = (text, room);
        // The picture follows from the card's name, so the node has to be named after its word.
        // Means compares the exact text: "fly." finds the gull, but "fly" would fall through to
        // the steering wheel, the case that "need drivers." reaches.
        face.Add(Pic(Means(card.Name), picture.X, picture.Y, size).Floating());
        return card;
    }

    /// <summary>The picture beside a written word.</summary>
    static Sprite Means(string word) => word switch
    {
        "Robots" => "🤖",
        "Cars" => "scenery/flying car",
        "People" => People,
        "Children" => Children,
        "Houses" => "🏠",
        "Cows" => "🐄",
        "will" => "👍",
        "won't" => "👎",
        "cook." => "🍳",
        "fly." => "flying-gull",
        "swim." => "🏊",
        "float." => "⛵",
        "learn." => "📖",
        "sneeze." => "🤧",
        _ => "scenery/steering wheel",
    };

    /// <summary>
    /// The group is shrunk and shifted left, away from the cards. A piece at x 430 stands at 430 ×
    /// .9 - 215 = 172 within the view. Widened finds the group by the name "there", so keep the two
    /// in step.
    /// </summary>
    static Node Wide(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.25f, -60, 60, Group("there", -215, -70, 0, 0, there).Sized(.9f));

    /// <summary>When the words are gone, all moves into the middle.</summary>
    static Node Widened(Backdrop place, params IEnumerable<IPiece?> there)
    {
        var page = Wide(place, there);
        // Only x changes, from -215 to 0, between .1 and .7. The page starts out just as Wide lays
        // it, so the swap from the asking page shows no shift at first.
        page["there"].Moves(0, -70, .1f, .6f);
        return page;
    }

    /// <summary>
    /// Stacks a set's cards in one column, centred on y 0: four words stand at 252, 84, -84 and
    /// -252, two at 84 and -84. AtTheBridge takes Wide or Widened as an argument, so both bridge
    /// pages share one river. The fox's car waits at 430, -190 on both of them, so it doesn't jump
    /// at the swap; then it flies in two legs, the second starting at 1.4, just after the first has
    /// ended at 1.3.
    /// </summary>
    public Node V3() => ThreeWords(new C10_L07_V3(), Place.Kitchen,
        Panel("paper", -60, 452, 1000, 116, "#FFFDF5", Named("answer", Text("", 66, 0, 0, 1000, weight: 800))),
        (word, letters, i, count) => Written(CardNode(word, 410, 154, 735, ((count - 1) / 2f - i) * 168), letters, new(62, 0), new(-150, -20), new(-130, 0), 118),
        [["Robots", "Cars", "People", "Houses"], ["will", "won't"], ["cook.", "fly.", "swim.", "float."]],
        ("Mum is resting. Who will work in the kitchen?", "Robots,will,cook.",
            Wide(new(Place.Kitchen), Cook(Feeling.Friendly), Furniture("sofa", 430, -215, 1.1f), Friend("mum", 430, Pose.Sit, .8f, -230).Feels(Feeling.Tired)),
            Widened(new(Place.Kitchen),
                Cook(Feeling.Proud),
                Pic("🥞", -60, 60, 230).Floating().Bobs(0, 170, .1f, .4f).Bobs(0, 170, 1.1f, .4f),
                Furniture("sofa", 430, -215, 1.1f),
                Friend("mum", 430, Pose.Eat, .8f, -230, "🥞"))),
        ("The bridge is broken! But what has wings?", "Cars,will,fly.",
            AtTheBridge(Wide, FlyingCar(430, -190, 700, Friend("fox", 0, Pose.Shrug, .58f, -85).InAHole())),
            AtTheBridge(Widened,
                FlyingCar(900, 250, 430).Moves(480, 330, .1f, 1.3f),
                FlyingCar(1000, -60, 430).Moves(560, 50, .3f, 1.3f),
                FlyingCar(430, -190, 700, Friend("fox", 0, Pose.Cheer, .58f, -85).InAHole()).Moves(-100, 240, 0, 1.3f).Moves(-250, 250, 1.4f, 2))),
        ("Who will swim to school?", "People,will,swim.",
            Wide(new(Place.UnderSea),
                Pic("🏫", 440, -120, 560),
                Friend("mei", -560, Pose.Wave, 1.05f),
                Friend("jun", -150, Pose.Point, 1.05f).FacingRight()),
            Widened(new(Place.UnderSea),
                Pic("🏫", 540, -100, 620),
                Friend("mei", -560, Pose.Swim, 1, -40).FacingRight().Moves(-430, -10, 0, 2),
                Friend("jun", -250, Pose.Swim, 1, -330).FacingRight().Moves(-80, -300, 0, 2),
                Friend("🐙", 560, Pose.Wave, .6f, 170).Floating().Comes(.5f))),
        ("The cat sits on a roof. What will float like a boat?", "Houses,will,float.",
            Wide(new(Place.Beach),
                Pic("🏠", -460, -60, 480).Floating().Turned(7).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                HouseOfTheCat(240, 0, false).Bobs(0, 30, .9f, .8f).Bobs(0, 30, 2.5f, .8f),
                Flat("wave", 0, -530, 3200, 600, "#5DB5F2", 0)),
            Widened(new(Place.Sea),
                Flat("wave", 0, -330, 3200, 600, "#5DB5F2", 0),
                Pic("🏠", -620, -30, 330).Floating().Turned(9).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f),
                HouseOfTheCat(300, -30, true).Turned(5).Moves(60, -30, .1f, 2.5f),
                Flat("wave", 0, -490, 3200, 560, "#5DB5F2", 0))),
        ("Who is afraid of the water?", "Robots,won't,swim.",
            Wide(new(Place.Beach),
                Robot(-330, Pose.Head, 1.25f).Feels(Feeling.Scared).Bobs(0, 50, .3f, .3f).Bobs(0, 50, 1.3f, .3f),
                Pic("splash", -60, -330, 190).Floating(),
                InTheWaves(Pose.Wave)),
            Widened(new(Place.Beach),
                Pic("🏖️", -500, -60, 860),
                Robot(-300, Pose.SitOnTheGround, 1.15f, y: -350).Feels(Feeling.Happy),
                Pic("oil-can", 60, -270, 230),
                InTheWaves(Pose.Cheer))),
        ("Dad's soup is black! Who will put down the spoon?", "People,won't,cook.",
            Wide(new(Place.Garden),
                Friend("dad", -240, Pose.Cook, 1).Feels(Feeling.Worried),
                Scenic.Oval(93, -64, 208, 46, "#2B2B33"),
                Scorched(110, 40),
                Friend("🐈", 470, Pose.Sit, .85f).Feels(Feeling.Surprised)),
            Widened(new(Place.Garden),
                Friend("dad", -400, Pose.Cheer, 1).Feels(Feeling.Yummy),
                Robot(1200, Pose.Fly, 1.1f, "whole-pizza", -330).Moves(260, -330, .1f, 1),
                Friend("🐈", -40, Pose.Cheer, .6f))));

    /// <summary>
    /// The cap's Pic has zeros for place and size, so the numbers given to OnFace are what fit it
    /// to the head.
    /// </summary>
    static Node Cook(Feeling feeling) => Friend("robot", -330, Pose.Hold, 1.15f, holds: "frying-pan").FacingRight().Feels(feeling).OnFace(Pic("cook's cap", 0, 0, 0), -.57f, 1.25f);

    /// <summary>Over a pot in which nobody wants to look.</summary>
    static Node Scorched(float x, float y) => AsOne(new[] { -50f, 40, 0 }.Select((side, i) => Pic(Dyed("💨", "#4A4A55"), x + side, y, 200).Turned(90).Floating().Moves(x + side * 2, y + 130 + i * 90, i * .4f, 1.6f)));

    /// <summary>
    /// Without sails a null goes to Group in their place, so Group has to accept missing pieces.
    /// Places inside count from x, y, and callers animate the returned group, which keeps cat,
    /// house and sails together on the water.
    /// </summary>
    static Node HouseOfTheCat(float x, float y, bool sails) => Group("house", x, y, 0, 0,
        sails ? AsOne(
            Scenic.Box(-110, 330, 20, 420, 8, "#8A5A2B"),
            Scenic.Cut("M -125 -530 L -125 -190 L -420 -190 Z", 14, "#FFFDF5", "#FFD9DF"),
            Scenic.Cut("M -95 -500 L -95 -250 L 90 -250 Z", 14, "#E5484D")) : null,
        Friend("🐈", 20, Pose.Sit, .6f, 165).Floating(),
        Pic("🏡", 0, 0, 620).Floating());

    /// <summary>The river comes from far away between its banks.</summary>
    static Node AtTheBridge(Func<Backdrop, IEnumerable<IPiece?>, Node> seen, params IEnumerable<Node> cars) => seen(new(Place.Meadow),
    [
        Scenic.Cut("M -420 0 C -560 70 -230 90 -330 150 C -420 210 -860 240 -1000 640 L 330 640 C 250 330 20 240 -60 160 C -120 100 -420 60 -380 0 Z", 10, "#C9A268", "#B98E52"),
        Scenic.Cut("M -412 4 C -530 74 -200 92 -290 152 C -380 215 -790 250 -900 640 L 230 640 C 160 340 -20 245 -100 165 C -160 105 -440 64 -390 4 Z", 10, "#6DBBE8", "#3F93CF"),
        Pic("broken-bridge", -350, -90, 900).Floating(),
        .. cars,
    ]);

    /// <summary>A fish that jumps out of the sea.</summary>
    static Node InTheWaves(Pose does) => AsOne(
        Friend("🐠", 440, does, .9f, -20).Floating().Bobs(0, 130, .2f, .5f).Bobs(0, 130, 1.7f, .5f),
        Pic("splash", 440, -5, 400).Floating());

    /// <summary>It shows another time in its window.</summary>
    static Node TimeMachine(float x, float y, float size, Node page) => Group("time machine", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Scenic.Box(side * size * .36f, size * -.6f, size * .16f, size * .16f, 20, "#4B3A8C"),
            Scenic.Box(side * size * .57f, size * .1f, size * .09f, size * .34f, 20, "#F5B92B"),
            Scenic.Box(side * size * .3f, size * .6f, size * .03f, size * .14f, 4, "#4B3A8C"),
            Scenic.Oval(side * size * .3f, size * .67f, size * .08f, size * .08f, "#FF5D7E"),
        }),
        Flat("machine", 0, 0, size * 1.1f, size * 1.1f, "#7C62D9", size * .24f),
        .. new Vector2[] { new(-.46f, .46f), new(.46f, .46f), new(-.46f, -.46f), new(.46f, -.46f) }.Select((at, i) => Scenic.Oval(at.X * size, at.Y * size, size * .075f, size * .075f, i % 3 == 0 ? "#5CDB6B" : "#FFC93C")),
        Scenic.Oval(0, 0, size * 1.02f, size * 1.02f, "#FFC93C", "#E8A01E"),
        InARing(page, size * .92f),
    ]);

    /// <summary>
    /// At 700 the page is 700 × .92 = 644 across on a disc of 714, which leaves a rim of 35.
    /// TimeMachine lists the page last so that the disc doesn't cover it, and takes its places and
    /// widths as shares of size, so TumblesOut can use it at 560.
    /// </summary>
    static Node InTheWindow(Node page) => Page(Place.Laboratory, TimeMachine(-370, 0, 700, page));

    /// <summary>The machine jumps to what it showed, and its passengers tumble out. Home is in its window now.</summary>
    static Node TumblesOut(Backdrop place, params IEnumerable<Node> there) => Page(place,
        TimeMachine(-480, -40, 560, Page(Place.Laboratory, Friend("owl", 0, Pose.Wave, 1.4f, -470))).Bobs(0, 90, 0, .2f).Bobs(0, 50, .4f, .2f).Turns(-5, 0, .2f).Turns(4, .25f, .2f).Turns(0, .5f, .2f),
        Group("there", -480, 0, 0, 0, there).Sized(.3f).Moves(0, 0, .1f, .7f).Grows(1 / .3f, .1f, .7f));

    /// <summary>
    /// TumblesOut starts its group at the machine, at x -480 and .3 of full size. Moves and Grows
    /// both run from .1 for .7, and .3 × (1 / .3) is 1, so the pieces reach their places and full
    /// size together. A new starting size has to be changed in both calls.
    /// </summary>
    public Node V4()
    {
        var moon = View(new(Place.Space), 1, 0, 0, Pic("🏫", 0, 30, 620), Friend("mei", -330, Pose.Jump, 1.05f, -430), Friend("jun", 330, Pose.Jump, 1.05f, -430));
        // Four words stand two by two: i % 2 picks the column, 300 or 700, and the whole-number
        // division i / 2 picks the row, 165 or -140. So "Children", at index 3, lands at 700,
        // -140. Two words share a row at y 20. The part has to pass as a C10_L07_V3, because
        // ThreeWords fills its fields through that type.
        return ThreeWords(new C10_L07_V4(), Place.Laboratory,
            Flat("display", 500, 400, 800, 130, "#24315E", 30).With(Named("answer", Text("", 62, 0, 0, 780, 130, Color.Yellow, weight: 800))),
            (word, letters, i, count) => Written(CardNode(word, 385, 285, 300 + i % 2 * 400, count > 2 ? 165 - i / 2 * 305 : 20), Math.Min(letters, 60), new(0, -92), new(-20, -200), new(0, 42), word == "Cars" ? 230 : 175),
            [["Robots", "Cars", "Cows", "Children"], ["will", "won't"], ["learn.", "sneeze.", "fly.", "need drivers."]],
            ("Nobody is at the wheel! What can drive alone?", "Cars,won't,need drivers.",
                InTheWindow(View(City(Mood.Evening), 1.2f, 0, 0, Flock(0, -90, 760).Bobs(30, 40, .3f).Bobs(30, 40, 1.5f))),
                TumblesOut(City(Mood.Evening),
                    FlyingCar(400, 0, 960, Friend("panda", 60, Pose.Cheer, .62f, -85).InAHole()))),
            ("Who will go to school on the moon?", "Children,will,learn.",
                InTheWindow(moon),
                TumblesOut(Place.Space,
                    Pic("🏫", 370, -60, 640),
                    Friend("mei", 110, Pose.Read, 1.05f, -400),
                    Friend("jun", 620, Pose.Write, 1.05f, -400),
                    Pic("✏️", 870, 130, 150).Floating().Turned(30))),
            ("Who gives Fox a tissue?", "Robots,won't,sneeze.",
                InTheWindow(View(new(Place.Kitchen), 1.2f, 0, 60, Friend("fox", -270, Pose.Nose, 1.35f, -480).Feels(Feeling.Worried), Robot(260, Pose.Hold, 1.35f, "tissue", -480))),
                TumblesOut(Place.Kitchen,
                    Friend("fox", 160, Pose.Sneeze, 1.2f, -420).FacingRight(),
                    Robot(650, Pose.Hold, 1.15f, "tissue", -420).Feels(Feeling.Surprised).Turned(-9),
                    Pic("💨", 400, 90, 230).Mirrored())),
            ("She jumps and jumps! Who is too heavy?", "Cows,won't,fly.",
                InTheWindow(View(new(Place.Hills), 1.2f, 0, 60, Winged(0, Pose.Cheer, 1.45f, -420).Bobs(0, 90, .2f, .4f).Bobs(0, 90, 1.1f, .4f).Bobs(0, 90, 2, .4f))),
                TumblesOut(Place.Hills,
                    Scenic.Oval(360, -385, 640, 80, "#5E9A3C"),
                    Friend("🐄", 360, Pose.Sit, 1.2f, -400).Feels(Feeling.Surprised),
                    Feather("#E5484D", 60, -330).Turned(-40),
                    Feather("#3B8BEA", 680, -340).Turned(-48))),
            ("Who can't tell a story yet?", "Robots,will,learn.",
                InTheWindow(View(new(Place.Library), 1.2f, 0, 60, Robot(0, Pose.Read, 1.6f, y: -480).Feels(Feeling.Worried), Pic("smoke", 130, 400, 200).Floating())),
                TumblesOut(Place.Library,
                    Robot(140, Pose.Read, 1.25f, Storybook, -420).Feels(Feeling.Happy),
                    Friend("🐉", 620, Pose.Wave, 1.05f, -420))));
    }

    /// <summary>She has a feather at each ear, and hopes.</summary>
    static Node Winged(float x, Pose pose, float size, float y) => Group("winged", x, y, 0, 0,
        Feather("#E5484D", -230 * size, 330 * size).Mirrored().Turned(-20),
        Feather("#3B8BEA", 230 * size, 330 * size).Turned(20),
        Friend("🐄", 0, pose, size, 0));

    /// <summary>
    /// The feather stays 330 in size whatever the cow's; Winged scales only its place. For the cow
    /// of 1.45 the feathers stand 333.5 to each side and 478.5 up.
    /// </summary>
    static Node Feather(string colour, float x, float y) => Pic(Dyed("🪶", colour), x, y, 330).Floating();

    /// <summary>Apple trees grow on top of it.</summary>
    static Node GardenHouse(float x) => AsOne(
        Flat("wall", x, -165, 760, 370, "#F2B28C", 20),
        Pic("🚪", x, -215, 270),
        Flat("window", x - 250, -150, 150, 150, "#BDE8FF", 16),
        Flat("window", x + 250, -150, 150, 150, "#BDE8FF", 16),
        Deck(x, 40, 820, 50),
        AppleTree(x - 270, 215, 310),
        AppleTree(x + 270, 215, 310),
        Flat("bed", x - 30, 82, 240, 40, "#7A5133", 14));

    /// <summary>Its last block comes from above.</summary>
    static Node HighestTower(float x) => AsOne(Tower(x, 3), Sign2100(x, 600, 300).Moves(x, 180, .1f, 1));

    /// <summary>
    /// Blocks rise in steps of 150, so three stand at y -255, -105 and 45, with gaps of 4 as each
    /// is 146 high. Take ends with the colours: a count above three still gives three. V9 asks with
    /// two blocks and answers with HighestTower, where the sign comes down from 600 to 180.
    /// </summary>
    static Node Tower(float x, int blocks) => AsOne(new[] { "#5DB5F2", "#FFC93C", "#6DBB50" }.Take(blocks).Select((colour, i) => Flat("block", x, -255 + i * 150, 260, 146, colour, 16,
        SideBySide(2, 110).Select(side => Flat("window", side, 0, 70, 80, "#EAF7FF", 10)))));

    /// <summary>
    /// Made once and shared. The page after the delivery dresses "mei" in shoes of the same
    /// #E5303F, so change both together.
    /// </summary>
    static readonly Sprite RedShoe = Dyed("👟", "#E5303F");

    /// <summary>A clock on a post.</summary>
    static Node TenOClock(float x) => AsOne(Flat("post", x, -170, 26, 360, "#8CA0C4", 8), Pic("clock 10:00", x, 150, 290).Floating());

    /// <summary>
    /// Each entry is a sentence with the right word in square brackets, the wrong choices, the page
    /// that asks and the page for the answer. Commas part the choices, so "upstairs, in a tree" is
    /// two of them, and the gap may also open the sentence.
    /// </summary>
    public Node V9()
    {
        var scene = new C10_L07_V9().OnPages(Place.FutureCity,
            ("Sit down, Mum! Robots will [cook].", "sleep, swim",
                AboveWords(new(Place.Kitchen), Friend("mum", -110, Pose.Cook, 1.1f).Feels(Feeling.Tired), Robot(490, Pose.Beckon, 1)),
                AboveWords(new(Place.Kitchen),
                    Furniture("sofa", -190, -215, 1.1f), Friend("mum", -190, Pose.Sit, .85f, -230),
                    Robot(610, Pose.Cook, 1.2f),
                    AsOne(SideBySide(4, 190).Select((x, i) => Friend("🐈", x + 130, Pose.Cheer, .42f, -375).Comes(.2f + i * .2f))))),
            ("Look, cars without [drivers]!", "wheels, wings",
                AboveWords(new(Place.Park), ComingCar(-280, 170, 420), FlyingCar(330, -90, 760), ComingCar(290, 290, 280)),
                AboveWords(new(Place.Park), ComingCar(-240, 170, 420).Moves(-200, 300, .1f, 1.5f), FlyingCar(330, -90, 760, Friend("🐕", 40, Pose.Cheer, .45f, -30).Floating()).Moves(260, 20, .2f, 1.5f), ComingCar(730, 110, 340))),
            ("My cousin lives [underwater]. Blub!", "upstairs, in a tree",
                AboveWords(new(Place.UnderSea), GlassHouse(230, -10, 800, Friend("rabbit", 0, Pose.Wave, 1.15f, -310)), Friend("🐙", -300, Pose.Sit, .8f, -200).Floating()),
                AboveWords(new(Place.UnderSea), GlassHouse(230, -10, 800, Friend("rabbit", 0, Pose.Hold, 1.15f, -310, "🍰")), Friend("🐙", -280, Pose.Cheer, .9f, -200).Floating())),
            ("No red lights for a [flying] car!", "sleeping, broken",
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -70, 700, Friend("fox", 0, Pose.Shrug, .58f, -80).InAHole()).Bobs(0, 40, .2f, .8f).Bobs(0, 40, 1.8f, .8f)),
                AboveWords(City(), TrafficLight("red", -180, Ground, 520), FlyingCar(400, -190, 700, Friend("fox", 0, Pose.Cheer, .58f, -80).InAHole()).Moves(330, 100, .1f, 1.2f))),
            ("Our [roof] garden is on top of the house.", "school, beach",
                AboveWords(City(), GardenHouse(150), AsOne(SideBySide(3, 70).Select(x => Pic("🌷", x + 120, 150, 110).Floating()))),
                AboveWords(City(), GardenHouse(150), Friend("bear", 190, Pose.Water, .5f, 66).Floating())),
            ("This bus has a plug. It's [electric].", "hungry, wooden",
                AboveWords(new(Place.Street), ChargingPost(-230, -400, new(90, -250)), Pic("🚌", 370, -110, 640)),
                AboveWords(new(Place.Street), ChargingPost(-230, -400, new(90, -250)), Pic("🚌", 370, -110, 640).Bobs(0, 40, .2f, .2f).Bobs(0, 40, .9f, .2f), Pic("⚡", 370, 250, 230).Comes(.2f), Robot(760, Pose.Cheer, .8f))),
            ("It will [deliver] your new shoes at ten.", "eat, paint",
                AboveWords(new(Place.Garden), TenOClock(-230), Robot(300, Pose.Carry, 1.25f), Pic(RedShoe, 300, 0, 190).Floating()),
                AboveWords(new(Place.Garden), TenOClock(-330), Robot(-20, Pose.Bow, 1.1f).FacingRight(), Friend("mei", 730, Pose.Dance, 1.2f).Dressed(shoes: "#E5303F"))),
            ("[Will] people live on the moon?", "Are, Have",
                AboveWords(FarCity(Mood.Night), Pic("🌕", 450, 290, 270).Floating(), Friend("jun", -60, Pose.UseATelescope, 1.2f).FacingRight()),
                AboveWords(FarCity(Mood.Night),
                    Friend("jun", -270, Pose.UseATelescope, 1.1f).FacingRight(),
                    AsOne(Scenic.Oval(420, -10, 700, 700, "#24315E"), InARing(Page(Place.Space, Pic("🏠", 180, -20, 480), Friend("grandpa", -240, Pose.Jump, 1, -360)), 640).At(420, -10)).Comes(.1f))),
            ("It's a robot. It [won't] eat your sandwich.", "isn't, hasn't",
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Hold, 1.1f, holds: "🥪").Feels(Feeling.Worried), Robot(500, Pose.Stand, 1.15f)),
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Eat, 1.1f, holds: "🥪"), Robot(500, Pose.Drink, 1.15f, "oil-can"))),
            ("Come on, let's build the [future]!", "moon, letter",
                AboveWords(City(Mood.Evening), Tower(250, 2), Friend("pip", -130, Pose.Hold, 1.15f, holds: Block).FacingRight(), Signpost(560, -130, 260, -330)),
                AboveWords(City(Mood.Evening), HighestTower(215), Friend("pip", -190, Pose.PointUp, 1.1f).FacingRight(), Robot(620, Pose.PointUp, 1.1f).Feels(Feeling.Happy))));
        // Has to stay ahead of the lines below: it gets the scene and Grows.Robot, and "growing"
        // is looked up right after it.
        Closing(scene, Grows.Robot);
        // There is room for a large one.
        var robot = scene["growing"];
        // Zoom is set on what At returns, and the calls below drop their results, so all this
        // relies on such calls changing the node itself.
        robot.At(-735, -400).Zoom = 1.25f;
        // It comes nearer with each piece, and tries out what is new.
        robot.Get<Growing>()!.IsSmall = true;
        robot["eyes"].Grows(1.3f, .6f, .2f).Grows(1, 1, .2f);
        // The note is a child of the mouth, so its place counts from there. It leaves at 2, when
        // the heart has been still since 1.6.
        robot["mouth"].Add(Pic("🎵", 130, 70, 110).Comes(.4f).Leaves(2));
        foreach (var piece in new[] { "left arm", "right arm", "antenna" }) robot[piece].Wobbles(22, .5f).Wobbles(22, 1.1f);
        // Two beats, up at .5 and 1.1, down at .8 and 1.4. Each call starts .1 after the one
        // before has ended, so no two change the size at once, and the last brings it back to 1.
        robot["heart"].Grows(1.6f, .5f, .2f).Grows(1, .8f, .2f).Grows(1.6f, 1.1f, .2f).Grows(1, 1.4f, .2f);
        // Two farewell pages, each with its spoken line and a view. In the bed group the order
        // matters: the blanket has to come last to lie over the reader and the robot. Grown draws
        // that robot from the same Grows.Robot that was given to Closing.
        return scene
            .Ends("robot", "Beep! I'm ready. Now tell me a story!")
            .Farewell(
                ([("pip happy", "Once upon a time there was a little robot …")],
                    View(new(Place.Bedroom, Mood.Night), 1.3f, -260, 60,
                        Group("bed", 0, -180, 0, 0,
                            Pic("scenery/wooden bed", 0, 0, 1350),
                            Friend("pip", -290, Pose.Hold, 1.3f, -150, "📖"),
                            Grown(Grows.Robot, "pip", 200, -170, 1.3f),
                            Scenic.Stretched("scenery/blanket", 60, -70, 1140, 340))).Bare(Furnishing.Bed)),
                ([("robot happy", "… and he lived happily in the future. Goodnight, Pip!")],
                    View(new(Place.Bedroom, Mood.Night), 1.6f, -300, 60,
                        Friend("pip", -330, Pose.SleepInBed, 1.9f, -260),
                        Robot(560, Pose.Read, 1.7f, y: -520)).Bare(Furnishing.Bed)));
    }
}
