/*
 * Sets out the lesson: its cover, words and phrases, the place and host of each part, the parts V2
 * and V3, and pictures that the scenes call by name. Paint runs when the module is loaded, so that
 * names such as shed are known before a scene asks for them. V2 tells five words and then asks for
 * them. V3 has nine things put away, three at a time, first in the room and then in the garden.
 */
namespace Kestova.Camps;

/// <summary>Grandma is coming! The room and the garden are tidied, and under the leaves lies Panda, fast asleep.</summary>
public sealed partial class C4_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clean up!", "🧺");

    /// <summary>
    /// Goes by the number of the part, as Hosts does: the fifth entry is the bedroom of V5, and the
    /// fifth host is mum, who speaks first there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Room,
        Place.Garden,
        Place.Bedroom,
        Place.Garden,
        Place.Meadow,
        Place.LivingRoom,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "mei", "mum", "mouse", "panda", "grandma"];

    /// <summary>
    /// Drawer is the name under which Paint() adds the picture. The two texts must agree, because
    /// the word and V6 find the picture by this one.
    /// </summary>
    const string Drawer = "drawer", Leaves = "🍂";

    /// <summary>
    /// The order is a rule: V2 gives its pages by position, so the third page of either list
    /// belongs to the drawer. If a word is added or moved, both lists must follow.
    /// </summary>
    public override Word[] Words =>
    [
        new("inside", "inside", "<by=pip>It's raining. Let's go inside!", "<by=pip>I'm all wet and cold. Where do I go?"),
        new("outside", "outside", "<by=pip>The sun is shining. Let's go outside!", "<by=pip>My kite wants to fly. Where do we go?"),
        new("drawer", Drawer, "Put the socks in the drawer.", "I pull it, and there are my socks."),
        new("leaves", Leaves, "There are a lot of leaves under the tree.", "Red ones and yellow ones are falling on my head!"),
        new("wipe", "wipe", "<by=mouse>I'm wiping the table. Look, it's clean!", "<by=pip>There is honey on the table! What do I do?"),
    ];

    public override Phrase[] Phrases => ["Put the socks in the drawer.", "Let's go outside."];

    public override Phrase[] Tale => ["Grandma is coming!", "The friends tidy the room and then the garden, and under the leaves they find Panda, fast asleep."];

    public Node V2() => TellAndAsk(Words,
    [
        // She comes in from the rain.
        Page(Place.Room,
            Doorway(180, -110, 360, 540, Mood.Rain, Pic("🌧️", 60, 190, 190)),
            Cut("M 0 0 L 120 -36 V 566 L 0 530 Z", 12, "#D08B55", "#A9683A").At(372, 150), Oval(470, -130, 26, 26, "#FFD65C", "#F2A53A"),
            Friend("pip", 60, Pose.Run, 1.05f, -380).Feels(Feeling.Happy),
            Pic("💧", -190, 60, 110).Comes(.3f), Pic("💧", 150, 90, 90).Comes(.5f)).Bare().Calm(),
        Page(Place.Garden, Friend("pip", -60, Pose.Run, 1.1f, -390).Feels(Feeling.Happy), Pic("🪁", 260, -10, 330).Wobbles(8, .5f)).Calm(),
        Page(Place.Room, Pic(Chest, 70, -125, 640), Pic("🧦", -200, 60, 210).Moves(70, -65, .4f, .7f), Pic(DrawerFront, 70, -125, 640)).Bare().Calm(),
        Page(Place.Garden, Pic("autumn tree", 260, -60, 560), Friend("fox", -40, Pose.Cheer, .8f, -390).Feels(Feeling.Laughs), Heap(60, -320, 820), Falls("🍁", -190, 60, 100)).Calm(),
        Page(Place.Kitchen,
            Table(70, -400, 760, 110, "#8FD3F5"),
            Pic(Honey, 270, -260, 230).Leaves(1.1f),
            Group("slides", -120, -285, 0, 0, Stretched("🧽", 0, 30, 330, 150), Friend("mouse", 0, Pose.Cheer, .76f, 60).Feels(Feeling.Laughs)).Moves(110, -285, .3f, .9f),
            Pic("✨", -200, -200, 200).Comes(.8f)).Bare().Calm()
    ],
    [
        // The weather has changed its mind.
        View(Place.LivingRoom, Mood.Rain, 1.3f, Friend("pip", 0, Pose.Sit, 1.4f, -400, "☕").Wears(Clothes.Pyjamas).Feels(Feeling.Content), Window(420, 190, 330, 330, Landscape(new(Place.Garden, Mood.Rain), .8f, 0, 60), Pic("🌧️", 0, 40, 240).Bobs(0, 30, .4f))).Calm(),
        View(Place.Hills, Mood.Day, 1.3f, Friend("pip", 0, Pose.Hold, 1.2f, -240, "🪁").Feels(Feeling.Laughs).Meant().Moves(60, -110, .3f, 1.8f), Pic("🌳", -330, -200, 400)).Calm(),
        View(Place.Bedroom, Mood.Evening, 1.3f, Pic(Chest, 0, -110, 780), Pic("🧦", -140, 70, 330).Bobs(0, 110, .3f), Friend("mouse", 150, Pose.Cheer, .8f, -40).Floating().Bobs(0, 90, .4f), Pic(DrawerFront, 0, -110, 780)).Bare().Calm(),
        View(Place.Garden, Mood.Evening, 1.3f, Heap(0, -330, 960), Pic("autumn tree", 330, 0, 620), Friend("fox", -60, Pose.Jump, 1.1f, -370).Feels(Feeling.Laughs).Bobs(0, 120, .3f).Bobs(0, 120, 1)).Calm(),
        View(Place.Kitchen, Mood.Evening, 1.3f, Table(0, -430, 900, 160, "#8FD3F5"), Stretched("🧽", 60, -170, 460, 220),
            Friend("mouse", 60, Pose.Sleep, 1, -90).Floating(), Pic("✨", -270, -60, 220).Comes(.5f), Pic("✨", 330, 100, 170).Comes(1)).Bare().Calm(),
    ]);

    // Three places at a time, so that one sees what is in them.
    public Node V3()
    {
        // Makes a place that takes one thing; what comes with it is held back by Later under that
        // thing's name. Inside V3 this name hides the type Place, so the pages below write
        // Kestova.Engine.Place. The socks call Taker directly, because the drawer's front must be
        // there from the start and lie over them.
        static Node Place(string name, float x, float y, float size, Sprite looks, string thing, params IEnumerable<Node> comes) =>
            Taker(name, looks, size, Later(thing, AsOne(comes))).At(x, y);

        (string Thing, Sprite Picture, float Size, string Line, Node Place)[] all =
        [
            ("socks", "🧦", 380, "The socks go into the drawer.", Taker("drawer", Chest, 520,
                Later("socks", AsOne(Pic("🧦", -60, 65, 180).Wobbles(8, .3f), Pic("🐁", 90, 70, 160).Comes(.5f))),
                Pic(DrawerFront, 0, 0, 520)).At(700, 30)),
            ("teddy", "🧸", 410, "Where does the teddy sleep?", Place("bed", -250, -30, 680, "scenery/wooden bed", "teddy",
                Pic("🧸", -140, 110, 380), Box(50, 4, 470, 140, 46, "#8FB8FF", "#5F8BE0"), Pic("💤", 60, 300, 210).Comes(.6f))),
            ("peel", "banana-skin", 400, "Ugh! Put the old banana in the bin.", Place("bin", 290, -40, 340, "🗑️", "peel",
                Pic("banana-skin", 0, 140, 230), Pic("🗑️", 0, 0, 340), Pic("🪰", 110, 250, 100).Moves(40, 300, .2f, .6f).Moves(130, 270, .8f, .6f), Pic("🪰", -110, 230, 90).Moves(-40, 280, .4f, .6f))),
            ("toy car", "🚗", 400, "The toy car goes into the box.", Place("box", 230, -20, 500, "open-box", "toy car",
                Pic("🚗", 20, 90, 300).Wobbles(6, .2f), Pic("🐁", -130, 130, 170).Comes(.4f), Pic("front of the open box", 0, 0, 500))),
            ("pencil", "✏️", 380, "You need the pencil at school!", Place("schoolbag", 740, -20, 430, "🎒", "pencil",
                Pic("✏️", -80, 180, 250).Turned(45), Pic("📏", 90, 170, 230).Turned(45).Comes(.3f), Pic("🐛", 0, 220, 190).Comes(.6f), Pic("🎒", 0, 0, 430))),
            ("shirt", "👕", 400, "Put the T-shirt in the washing basket.", Place("basket", -290, -40, 450, "washing basket", "shirt",
                Pic("cat laughs", 0, 130, 380).Moves(0, 200, .3f, .4f), Pic("👕", 0, 260, 230).Turned(12).Moves(0, 330, .3f, .4f), Pic("🧺", 0, 0, 450))),
            ("leaves", LeafHeap, 330, "Put the leaves in the wheelbarrow.", Place("wheelbarrow", 180, -40, 520, "wheelbarrow", "leaves",
                Friend("panda", -40, Pose.Cheer, .7f, 60).Comes(.5f), Pic(LeafHeap, -20, 130, 430))),
            ("bike", "🚲", 340, "The bike sleeps in the shed.", Place("shed", -320, 100, 620, "shed", "bike",
                Pic("🚲", 0, -130, 380), Pic("🐦", 0, 330, 190).Comes(.5f))),
            ("chair", "🪑", 300, "Put the chair under the tree. Grandma can sit there!", Place("tree", 740, 170, 860, "autumn tree", "chair",
                Pic("🪑", -10, -435, 270), Friend("grandma", -10, Pose.Sit, .8f, -555).Feels(Feeling.Content))),
        ];
        // A problem joins a thing with the Name of its place, as in socks,drawer, so renaming a
        // place changes its answer too. The texts are set first because the clips are spoken from
        // them.
        var part = new C4_L13_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. all.Select(a => Ask(a.Line, $"{a.Thing},{a.Place.Name}"))],
            in_cleanup_str = "Now the room is clean!",
            goOutside_str = "Let's go outside!",
            outside_clean_str = "Now the garden is clean!",
        };
        (part.in_cleanup_clip, part.goOutside_clip, part.outside_clean_clip) = (
            Spoken(part.in_cleanup_str),
            Spoken(part.goOutside_str),
            Spoken(part.outside_clean_str));
        // These may stay where they are. So the last thing in a corner isn't the only one.
        (string Thing, Sprite Picture, float Size)[] besides = [("plant", "🪴", 330), ("tortoise", "🐢", 300), ("pumpkin", "🎃", 280)];
        // The nine things come first, then the three extras, in the same order here and in
        // dragItemList. So the extras are at 9, 10 and 11, where the corners look for them; no
        // problem names them.
        part.dragItems = [.. all.Select(a => (a.Thing, a.Picture)).Concat(besides.Select(b => (b.Thing, b.Picture))).Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })];
        part.dragItemList = [.. all.Select(a => (a.Thing, a.Picture, a.Size)).Concat(besides).Select(a => WithoutCards.Loose(a.Thing, a.Picture, a.Size))];
        // Has to come before the corners, which read slotItemList.
        PlacesFor(part, [.. all.Select(a => a.Place)]);
        // Chunk only counts the corners. Corner 1 takes places and things 3 to 5 and the extra at
        // 9 + 1 = 10, the tortoise, so the table needs full threes and one extra for each. The
        // cards stand in four columns from -370 to 620, moved on by one with each corner: the
        // extra is at -370, then -40, then 290.
        part.corners = [.. all.Chunk(3).Select((_, corner) => Group("corner", 0, 0, 0, 0,
            AsOne(part.slotItemList[(corner * 3)..(corner * 3 + 3)]),
            AsOne(part.dragItemList[(corner * 3)..(corner * 3 + 3)].Append(part.dragItemList[all.Length + corner]).Select((card, i) => card.Stands(-370 + (i + 1 + corner) % 4 * 330, corner < 2 ? -245 : -235)))))];
        // The first two corners share the room, and the second is held back by Later. So the first
        // six rows of the table belong indoors and the last three in the garden.
        part.inside = Page(Kestova.Engine.Place.Room, Friend("pip", -760, Pose.Point, 1.15f, -400).FacingRight(), part.corners[0], Later(part.corners[1])).Bare();
        part.outside = Later(Page(Kestova.Engine.Place.Garden, Friend("pip", -760, Pose.Beckon, 1.15f, -400).FacingRight(), part.corners[2]));
        return AfterStory(Scene(part, part.inside, part.outside),
            ("Everything is on the floor! Let's clean up.", UnderTheToys()),
            ("Everything has a place. The cap goes in here!", TheyKnowTheWay()));
    }

    // Only her head is seen.
    static Node UnderTheToys()
    {
        Sprite[] toys = ["🧸", "👕", "⚽", "📕", "🚗", "🧦", "🎒", "✏️", "🪀", "🧦", "👕", "🧸", "🚂", "⚽"];
        // Two rows of seven, since i / 7 is a whole number; the second is 170 lower and 60 to the
        // right. The ends of a row are 120 lower than its middle, which makes a heap. The turn
        // looks random but is the same each time: 12 for the second toy, -11 for the third.
        return View(Place.Room, 1.4f, 0, 60,
            Friend("pip", 0, Pose.Head, 1.5f, -330).Feels(Feeling.Worried),
            AsOne(toys.Select((toy, i) => Pic(toy, -640 + i % 7 * 213 + i / 7 * 60, -170 - i / 7 * 170 - Math.Abs(i % 7 - 3) * 40, 320).Turned(i * 47 % 70 - 35).Floating()))).Bare();
    }

    /// <summary>
    /// The cap lies between chest and front, so it drops into the drawer and not before it. Its
    /// first move, up into the air, ends at 1.5, just when the second begins.
    /// </summary>
    static Node TheyKnowTheWay() => View(Place.Room, 1.5f, -200, 60,
        Pic(Chest, 380, 0, 880),
        Pic("🧢", -560, -240, 330).Bobs(0, 120, .2f).Moves(-120, 330, 1, .5f).Moves(380, 90, 1.5f, .4f).Sounds("fx:bounce", 1),
        Pic(DrawerFront, 380, 0, 880),
        Friend("pip", -640, Pose.Clap, 1.35f, -540).FacingRight()).Bare();

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used. For that it must
    /// stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("inside", 512, canvas =>
        {
            House(canvas, 0, 0, 512, isAtHome: true);
            ((Sprite)"🌧️").Paint(canvas, SKRect.Create(300, -14, 220, 220));
        });
        Sprite.Paint("outside", 512, canvas =>
        {
            House(canvas, 214, 120, 298, isAtHome: false);
            ((Sprite)"☀️").Paint(canvas, SKRect.Create(330, -10, 160, 160));
            Actor.Paint(canvas, SKRect.Create(-70, 96, 440, 416), "pip", Pose.Cheer);
        });
        Sprite.Paint("wipe", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 24 440 H 488 Q 508 440 508 466 Q 508 496 488 496 H 24 Q 4 496 4 466 Q 4 440 24 440 Z", "#E8B27A", "#C98E5C");
            Actor.Paint(canvas, SKRect.Create(70, -10, 480, 470), "mouse", Pose.Cheer);
            ((Sprite)"🧽").Paint(canvas, SKRect.Create(170, 262, 270, 230));
            foreach (var (x, y, size) in new[] { (0f, 280f, 150f), (110, 340, 100), (40, 170, 100) }) ((Sprite)"✨").Paint(canvas, SKRect.Create(x, y, size, size));
        });
        Sprite.Paint("drawer", 512, canvas => PaintChest(canvas, 92, "🧦"));
        // Comes before the walking sandwich, whose painter asks for this name.
        Coats.Dye("old sandwich", "🥪", new(.62f, 1.25f, .5f), .06f);
        Sprite.Paint("walking sandwich", 512, canvas =>
        {
            Drawn.Line(canvas, "M 190 380 L 160 486 H 120 M 320 380 L 350 486 H 392 M 60 250 L 10 170 M 452 250 L 500 150", "#4E7D3A", 20);
            ((Sprite)"old sandwich").Paint(canvas, SKRect.Create(30, 10, 452, 452));
            foreach (var x in new[] { 206f, 306 })
            {
                // A stroke of almost no length and 78 wide makes a dot, the white of an eye. The
                // pupil is 38 wide and sits 8 to the left and 6 lower.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} 210 v .1"), "#FFFFFF", 78);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - 8} 216 v .1"), "#2B2440", 38);
            }
        });
        // Clothes hang out of it: it isn't for a picnic.
        Sprite.Paint("washing basket", 512, () => Group("", 0, 0, 512, 512, Pic("towel", -80, 90, 230).Turned(12), Pic("🧦", 90, 100, 210).Turned(-14), Pic("🧺", 0, -20, 470)));
        Sprite.Paint("wheelbarrow", 512, canvas =>
        {
            Drawn.Line(canvas, "M 150 350 L 500 200 M 360 330 L 390 466", "#8A5A3C", 26);
            Drawn.Fill(canvas, "M 30 150 H 450 L 370 340 H 130 Z", "#6CD07A", "#3B9E52");
            Drawn.Line(canvas, "M 30 150 H 450", "#A4EBAE", 22);
            Drawn.Line(canvas, "M 130 410 v .1", "#43557A", 150);
            Drawn.Line(canvas, "M 130 410 v .1", "#E6EDF6", 76);
        });
        Sprite.Paint("hole in a tree", 256, canvas =>
        {
            Drawn.Fill(canvas, "M 28 128 A 100 112 0 0 1 228 128 A 100 112 0 0 1 28 128 Z", "#C98E5C", "#A9704A");
            Drawn.Fill(canvas, "M 54 132 A 74 86 0 0 1 202 132 A 74 86 0 0 1 54 132 Z", "#4A3222", "#2E1E14");
        });
        Sprite.Paint("shed", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 190 H 472 V 500 H 40 Z", "#D9A06B", "#B57A49");
            // Boards from 94 to 418 in steps of 54. The dark opening is painted over them, and the
            // roof last, over the top of the wall. x is a whole number, so the text needs no
            // invariant culture.
            for (var x = 94; x < 470; x += 54) Drawn.Line(canvas, $"M {x} 200 V 496", "#A5672F", 6);
            Drawn.Fill(canvas, "M 120 250 H 392 V 500 H 120 Z", "#5A4334", "#3E2C22");
            Drawn.Fill(canvas, "M 4 210 L 60 70 H 452 L 508 210 Z", "#6E8FD6", "#4566B0");
        });
    }

    /// <summary>
    /// Draws in units of 512 and lets the canvas scale them: with size 298 a unit is about .58.
    /// Save and Restore keep this from the caller, who goes on painting on the same canvas.
    /// </summary>
    static void House(SKCanvas canvas, float x, float y, float size, bool isAtHome)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 512);
        Drawn.Fill(canvas, "M 52 220 H 460 V 506 H 52 Z", "#FFF0D2", "#F4D5A4");
        Drawn.Fill(canvas, "M 4 236 L 230 44 Q 256 24 282 44 L 508 236 Q 508 268 470 262 H 42 Q 4 268 4 236 Z", "#F4766A", "#D2503F");
        Drawn.Fill(canvas, "M 106 274 H 406 V 478 H 106 Z", isAtHome ? "#FFF1A8" : "#BFE6FB", isAtHome ? "#FFD36A" : "#86C8F0");
        if (isAtHome)
        {
            canvas.Save();
            // The clip ends at the window's lower edge, 478, and hides what of Pip is below it,
            // but it begins at 240, 34 above the window. It has its own Save, or the white frame
            // painted afterwards would be cut too.
            canvas.ClipRect(new(106, 240, 406, 478));
            Actor.Paint(canvas, SKRect.Create(16, 240, 480, 480), "pip", Pose.Wave);
            canvas.Restore();
        }
        else Drawn.Line(canvas, "M 256 274 V 478", "#FFFFFF", 16);
        Drawn.Line(canvas, "M 106 274 H 406 V 478 H 106 Z", "#FFFFFF", 20);
        canvas.Restore();
    }

    // So far its middle drawer is pulled out.
    static void PaintChest(SKCanvas canvas, float open, params Sprite[] inside)
    {
        Drawn.Line(canvas, "M 96 470 V 496 M 416 470 V 496", "#8A5A3C", 34);
        Drawn.Fill(canvas, "M 70 30 H 442 Q 466 30 466 54 V 476 H 46 V 54 Q 46 30 70 30 Z", "#D9A06B", "#B57A49");
        foreach (var y in new[] { 60, 350 })
        {
            Drawn.Fill(canvas, $"M 72 {y} H 440 V {y + 104} H 72 Z", "#F0C08A", "#DDA468");
            Drawn.Line(canvas, $"M 226 {y + 52} H 286", "#8A5A3C", 18);
        }
        Drawn.Fill(canvas, "M 72 182 H 440 V 320 H 72 Z", "#5A4334", "#3E2C22");
        // One thing is 150 wide and starts at 194; two are 126 wide and start at 132 and 248. One
        // thing reaches down to 260, so with open at 92 the front, which begins at 231.4, hides
        // its lower edge.
        foreach (var (i, thing) in inside.Index()) thing.Paint(canvas,
            SKRect.Create(256 - inside.Length * 62 + i * 116, 110, inside.Length == 1 ? 150 : 126, inside.Length == 1 ? 150 : 126));
        // With nothing inside there is no front, and open has no effect.
        if (inside.Length > 0) PaintFront(canvas, open);
    }

    static void PaintFront(SKCanvas canvas, float open)
    {
        // At 0 the front is as wide as the gap, from 72 to 440. At 92 its left edge is at 26, its
        // top at 231.4 and its lower edge at 375.8, so it covers part of the lowest drawer and
        // seems nearer.
        var (side, top) = (72 - open * .5f, 190 + open * .45f);
        // In some cultures 231.4 would be written with a comma, which would spoil the path, so the
        // text is made invariant.
        Drawn.Fill(canvas, FormattableString.Invariant($"M {side} {top} H {512 - side} V {top + 126 + open * .2f} H {side} Z"), "#FFD9A6", "#E8AE6C");
        Drawn.Line(canvas, FormattableString.Invariant($"M 216 {top + 62} H 296"), "#8A5A3C", 22);
    }
}
