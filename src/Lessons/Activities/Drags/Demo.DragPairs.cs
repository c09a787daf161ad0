/*
 * Builds demo scenes in which the dragged things and their places carry special components. The
 * homes, magic and traffic scenes go through DragThem with a GladDragPart subclass whose
 * UpdatePanel picks the pair of component types for Equip. The potato and counting scenes are put
 * together by hand, and their parts answer drops in CheckDroppedItem and then run a coroutine that
 * speaks and moves on. The tidy scene leaves judging to its items and slot panels, and
 * DemoTidyItem only arranges what was placed correctly.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Items and places of other kinds: each pair judges in its own way.
public sealed partial class Demo
{
    /// <summary>The child chooses the order.</summary>
    public Node homes()
    {
        // The animal names a child of the house and repeats a card's name: the nest holds a child
        // "bird", just as its answer is "bird,nest". Rename a card and the house's child and the
        // answer must change with it.
        static Node House(string name, Sprite picture, string animal, Sprite lives) => Taker(name, picture, 290, Later(animal, Pic(lives, 0, -20, 170)));

        // Each answer is a card's name, a comma and a place's name, so the order of the two lists
        // is free. Here the spider is the fourth card but answers the second question.
        return On(Place.Meadow, DragThem(new DemoFree { dragMode = ITemDragDropMode.SlotMultiItem },
            [Thing("fish", "🐠"), Thing("bee", "🐝"), Thing("bird", "🐦"), Thing("spider", "🕷️")],
            [House("nest", "🪹", "bird", "🐦"), House("web", "🕸️", "spider", "🕷️"), House("sea", "🌊", "fish", "🐠"), House("flower", "🌻", "bee", "🐝")],
            ("Who lives where? Bring the animals home.", "bird,nest"),
            ("Who is next?", "spider,web"),
            ("And now?", "fish,sea"),
            ("One more!", "bee,flower")));
    }

    /// <summary>Only the right word can be lifted, and then it turns into its picture.</summary>
    public Node magic()
    {
        // The panel with the word and the picture under "ondrag" are separate children of one
        // group, so either can be shown without the other. The group's name is the word itself,
        // which the answers use.
        static Node Spell(string word, Sprite picture) => Group(word, 0, 0, 300, 190,
            new Shape { Color = Color.Clear }, Panel("Image", 0, 0, 300, 190, Color.White, Text(word, 90, 0, 0, 270, weight: 800)), Later("ondrag", Pic(picture, 0, 0, 260)), WrongSign(130));
        // This local function hides the type Place inside the method, which is why the background
        // below is written as Engine.Place.Party.
        static Node Place(string name, Sprite picture, Sprite guest) => Taker(name, picture, 330, Later("a1", Pic(guest, 0, 30, 200)), WrongSign(150));

        return On(Engine.Place.Party, DragThem(new DemoMagic(),
            [Thing("cat", "🐱"), Thing("rabbit", "🐰"), Thing("frog", "🐸")],
            [Spell("cat", "🐱"), Spell("rabbit", "🐰"), Spell("frog", "🐸")],
            [Place("hat", "🎩", "🐰"), Place("box", "📦", "🐱"), Place("pot", "🪴", "🐸")],
            ($"{FindTheWord("rabbit")}. Drag it to the hat.", "rabbit,hat"),
            ($"Where is the word {Marked("frog")}? Drag it to the plant.", "frog,pot"),
            ($"Now read the word {Marked("cat")}. Drag it to the box.", "cat,box")));
    }

    /// <summary>A picture that moves on its way.</summary>
    public Node traffic()
    {
        // The still picture sits in "image" and the moving one in "motion". The track names the
        // inner group "car" for every vehicle, so that name must stay even for the plane and the
        // ship. It shifts Y from 0 to 14 and back within 0.3 seconds, in a loop, while the puff of
        // smoke, lying outside that group, keeps still.
        static Node Vehicle(string name, Sprite picture) => Group(name, 0, 0, 210, 210,
            new Shape { Radius = 60 }, Named("image", Pic(picture, 0, 0, 170)), Later("motion", Group("", 0, 0, 210, 210,
                new Animator { Motions = [new() { Name = "drive", Length = .3f, Loop = true, Tracks = [Track.Of("car", Moves.Y, (0, 0), (.15f, 14), (.3f, 0))] }] },
                Pic("💨", 120, -50, 100), Group("car", 0, 0, 170, 170, Pic(picture, 0, 0, 190)))), WrongSign(130));
        // The sign stands to the right and the "gap" to the left, so a vehicle in the gap doesn't
        // cover the sign's middle.
        static Node Way(string name, Color color, Sprite sign) => Panel(name, 0, 0, 500, 360, color, Pic(sign, 145, 60, 190), Group("gap", -100, -20, 240, 240, new Shape { Color = Color.White.Fade(.35f), Radius = 60 }));

        return DragThem(new DemoTraffic(),
            [Thing("car", "🚗"), Thing("plane", "✈️"), Thing("ship", "🚢")],
            [Vehicle("car", "🚗"), Vehicle("plane", "✈️"), Vehicle("ship", "🚢")],
            [Way("sky", Color.Sky, "☁️"), Way("sea", Color.Blue, "🌊"), Way("road", "#8A94A6", "🚦")],
            ("The plane flies in the sky.", "plane,sky"),
            ("The car drives on the road.", "car,road"),
            ("The ship sails on the sea.", "ship,sea"));
    }

    /// <summary>The part's own script judges every drop.</summary>
    public Node potato()
    {
        (string Line, Sprite Picture, float X, float Y, float Size)[] pieces =
            [("Tom sees with his eyes.", "👀", 0, 85, 200), ("Tom smells with his nose.", "👃", 0, -50, 120), ("Tom eats with his mouth.", "👄", 0, -165, 150), ("Tom likes his new hat.", "🎩", 0, 270, 240)];
        // A piece's index in the array ties everything together: it is its line, its slotIdx and
        // its itemIdx. The nose is 1 in all three.
        var part = new DemoPotato { lines = [.. pieces.Select(p => p.Line)], wrongSign = WrongSign(120) };
        // Only the order on the table, mixed so that it gives nothing away. Each picture must also
        // occur in pieces, because FindIndex would otherwise return -1 and no place would match.
        Sprite[] order = ["👄", "🎩", "👀", "👃"];
        // The pieces lie in two columns and two rows: i = 3 gives x = 135 and y = -135. The sign
        // is added to this same group, so the local position it gets in SelfDropped is measured
        // from the group's middle.
        return Scene(part, new DragDropPart { canDrag = true, needChangeParentAfterRightDrop = true, needResizeAfterDrop = true },
            Group("Tom", -330, 30, 640, 640, [Group("face", 0, -40, 480, 480, new Shape { Oval = true, Color = "#EBC187", Bottom = "#D89B55", Shadow = 12 }), .. pieces.Select((p, i) =>
                Group($"place {i + 1}", p.X, p.Y, p.Size, p.Size, new Shape { Color = Color.Clear }, ShadowOf(p.Picture, p.Size), new InventorySlot { slotIdx = i }))]),
            Group("pieces", 420, 90, 640, 600, [.. order.Select((picture, i) =>
                Home(new Node(picture.Name) { Size = new(210, 210), With = { new Picture(picture), new DraggableItem { itemIdx = Array.FindIndex(pieces, p => p.Picture == picture) } } }, i % 2 * 270 - 135, 135 - i / 2 * 270)), part.wrongSign]));
    }

    /// <summary>Numbered cards for numbered places.</summary>
    public Node counting()
    {
        (string Many, Sprite Picture, int Count)[] groups = [("ducks", "🦆", 3), ("apples", "🍎", 5), ("cars", "🚗", 2)];
        // Both arrays come from the same groups in the same order, since DemoCounting reads them
        // with one index.
        var part = new DemoCounting { counts = [.. groups.Select(g => g.Count)], things = [.. groups.Select(g => g.Many)] };
        return Scene(part,
            Group("groups", 0, 210, 1800, 400, [new Row { Spacing = new(50, 0) }, .. groups.Select(g =>
            {
                // Kept in a variable because the same node is both a child of the number field and
                // the slot's resultObj.
                var result = Text($"{g.Count}", 120, 0, 0, 140, 140, weight: 800);
                // Pictures stand in rows of three, and a shorter last row is centred. With 5
                // apples the first row lies at x = -130, 0 and 130, y = 130; the remaining two lie
                // at -65 and 65, y = 25. Up to three pictures make a single row at y = 80.
                return Panel(g.Many, 0, 0, 520, 390, Color.White, [
                    .. Enumerable.Range(0, g.Count).Select(i => Pic(g.Picture, (i % 3 - (Math.Min(3, g.Count - i / 3 * 3) - 1) / 2f) * 130, (g.Count > 3 ? 130 : 80) - i / 3 * 105, 105)),
                    Group("number", 0, -112, 140, 140, new Shape { Color = Color.Mist, Radius = 40 }, result, new C_Inventory_Slot { slotIdx = g.Count, dragType = DragType.Remain, resultObj = result })]);
            })]),
            Group("numbers", 0, -130, 1700, 200, [new Row { Spacing = new(40, 0) }, .. Enumerable.Range(1, 5).Select(number =>
            {
                // The cards run from 1 to 5 while the groups count 3, 5 and 2, so 1 and 4 fit
                // nowhere. A group larger than 5 would need more cards here.
                var card = DragCard($"{number}", 200, 200);
                card.Add(new C_DragItem { dragIdx = number, closeBtn = card["wrong"], wrong = "fx:wrong" });
                return Home(card);
            })]));
    }

    /// <summary>Places for many cards of several types.</summary>
    public Node tidy()
    {
        (string Thing, Sprite Picture, string Room)[] things =
            [("soap", "🧼", "bathroom"), ("spoon", "🥄", "kitchen"), ("toothbrush", "🪥", "bathroom"), ("bread", "🍞", "kitchen"), ("sponge", "🧽", "bathroom")];
        // Types are numbered by position from 1 on: soap is 1, sponge is 5. Add hands back the
        // item, not the node, so the array holds the components.
        Item[] cards = [.. things.Select((thing, i) => DragCard(thing.Thing, 200, 200, thing.Picture).Add(new DemoTidyItem { itemType = (Item.ItemType)(i + 1) }))];
        // Answers follow the order of the cards, and the told lines below follow it as well. The
        // homes made here are placed into the scene further down.
        var part = new IntroDragPart { isGlad = true, cards = cards, answerTypeList = [.. cards.Select(c => c.itemType)], itemTranforms = [.. cards.Select(c => Home(c.Node))] };
        Tell(part, ["Oh no! What a mess! Let's tidy up.", .. things.Select(t => $"Put the {t.Thing} into the {t.Room}.")]);
        // A shelf accepts the types of the things whose Room equals its name. Cards and things
        // share their index, so the bathroom takes 1, 3 and 5 and the kitchen 2 and 4.
        Node Room(string name, Sprite picture, Color color) => Panel(name, 0, 0, 840, 380, color.Lighter(.6f), Pic(picture, -300, 70, 200), Text(name, 52, -282, -100, 260),
            Group("shelf", 130, 0, 540, 340, new Shape { Color = Color.White.Fade(.6f), Radius = 40 }, new SlotPanel { acceptTypeList = [.. cards.Where((_, i) => things[i].Room == name).Select(c => c.itemType)] }));
        return Scene(part,
            Group("mess", 0, 90, 1600, 600, [new PopUp(), .. things.Select((t, i) => Pic(t.Picture, i * 300 - 600, i % 2 * 160 - 60, 260))]),
            Later(Group("excercise", 0, 0, 1800, 800,
                Group("rooms", 0, 215, 1800, 380, new Row { Spacing = new(60, 0) }, Room("bathroom", "🛁", Color.Blue), Room("kitchen", "🍳", Color.Orange)),
                Group("homes", 0, -125, 1800, 200, [new Row { Spacing = new(50, 0) }, .. part.itemTranforms]))));
    }
}

public sealed class DemoFree : GladDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);
}

public sealed class DemoMagic : GladDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItemExtend, DragSlotExtend>(cardList, cards, dtype);
}

public sealed class DemoTraffic : GladDragPart
{
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<MotionDragItem, MotionDragSlot>(cardList, cards, dtype);
}

/// <summary>Makes a face, piece by piece, in any order.</summary>
public sealed class DemoPotato : Part
{
    /// <summary>
    /// One sentence for each piece, by itemIdx; the length also tells when the face is complete.
    /// </summary>
    public string[] lines = [];
    public Node? wrongSign;

    int found;

    protected override void OnStart() => Say("This is Potato Tom. Give him a face!");

    /// <summary>
    /// The verdict goes back first, so the drop is settled before the praise begins.
    /// </summary>
    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        callback(itemIdx == slotIdx);
        if (itemIdx == slotIdx) Run(Right(lines[itemIdx]));
    }

    /// <summary>
    /// Counts before it waits, because another piece may be dropped while this sentence is spoken.
    /// Each run keeps its own isLast, so only the fourth of four right drops leads to the farewell
    /// and ends the part.
    /// </summary>
    Steps Right(string line)
    {
        Player.PlayRightClickClip();
        var isLast = ++found == lines.Length;
        yield return Say(line);
        if (!isLast) yield break;
        yield return Say("Hello, Tom! You look great.");
        yield return 1;
        FinishPart();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        Player.PlayWrongClickClip();
        wrongSign!.LocalPosition = vecWrongSignPos;
        wrongSign.Pulse();
    }
}

/// <summary>Asks for the number of each group.</summary>
public sealed class DemoCounting : C2_Level
{
    public int[] counts = [];
    public string[] things = [];

    /// <summary>
    /// The present question, an index into both counts and things.
    /// </summary>
    int at;

    public override int Present => at;

    protected override void OnStart() => Run(Ask());

    /// <summary>
    /// The wanted number is set before dragging is allowed, and the child may answer while the
    /// question is still being spoken.
    /// </summary>
    Steps Ask()
    {
        draggedItemIdx = counts[at];
        canDrag = true;
        yield return Say($"How many {things[at]} are there?");
    }

    /// <summary>
    /// Compares no numbers and doesn't use the callback: a call made while canDrag is true counts
    /// as right.
    /// </summary>
    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        // A second drop while the first one is praised doesn't count.
        if (canDrag) Run(Right());
    }

    /// <summary>
    /// Dragging is locked before the first wait and stays locked until Ask opens it again. After
    /// the last group it stays locked, as the index has then run past the end.
    /// </summary>
    Steps Right()
    {
        canDrag = false;
        Player.PlayRightClickClip();
        yield return .5f;
        yield return Say($"Yes! {counts[at]} {things[at]}.");
        yield return 1;
        if (++at < counts.Length) Run(Ask());
        else FinishPart();
    }
}

/// <summary>Lies on its shelf beside what came before it.</summary>
public sealed class DemoTidyItem : Item
{
    /// <summary>
    /// The base call must come first, since the result is read right after it. Places go by the
    /// order on the shelf: index 0, 1 and 2 give x = -175, 0 and 175, which fits three items of 160
    /// on a shelf 540 wide. A fourth would stick out.
    /// </summary>
    public override void CheckPlacement()
    {
        base.CheckPlacement();
        if (!isCorrectlyPlaced) return;
        Node.Anchor = new(.5f, .5f);
        (Node.Size, Node.Position) = (new(160, 160), new((Node.Index - 1) * 175, 0));
    }
}
