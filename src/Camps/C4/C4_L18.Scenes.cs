/*
 * Builds the eight steps of a lesson on shapes, V1 to V8, from a paper boat's trip across the bath
 * to a last round of questions at the beach. The words are shared by V2, V5 and V8, whose
 * questions name their answers by a word's text. Most steps only hand lines, pictures and answers
 * to a helper that makes the scene. V7 does more: it fills a spelling part with gaps, letters and
 * five pictures of a sinking boat, and that part finds them again by index and by child position,
 * so their order and nesting must be kept.
 */
namespace Kestova.Camps;

/// <summary>A boat of paper squares and triangles sails across the bath, until Bear gets in.</summary>
public sealed class C4_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A triangle has three corners", "📐");

    /// <summary>
    /// Index 0 belongs to V1, index 7 to V8, and Hosts runs the same way. V3, V4 and V7 name their
    /// place again in their own code, so a change here must be made there too.
    /// </summary>
    public override Place[] Places => [Place.Bathroom, Place.Room, Place.Park, Place.Classroom, Place.Playground, Place.Kitchen, Place.Bathroom, Place.Beach];

    public override string[] Hosts => ["fox", "pip", "fox", "owl", "mouse", "jun", "mouse", "bear"];

    /// <summary>
    /// The first string is the answer name used in V5 and V8, the second the picture shown for it.
    /// The triangle isn't among them, so both steps add it by hand.
    /// </summary>
    static readonly Word[] words =
    [
        new("corner", "paper corner", "This is a corner. Ouch! It's sharp.", "A triangle has three of them. What are they?"),
        new("diamond", "paper diamond", "The diamond looks like a kite.", "It looks like a kite. What is it?"),
        new("oval", "paper oval", "The oval is long and round.", "It has no corners, and it looks like an egg. What is it?"),
        new("cube", "paper cube", "The cube looks like a box.", "It looks like a box. What is it?"),
        new("line", "paper line", "I can draw a long line.", "I draw it with a pencil and a ruler. What is it?"),
    ];

    // A bath as wide as the stage. Whoever is in it stands behind its edge and below the water.
    static Node Bath(params IEnumerable<Node> inside) => Page(Place.Bathroom, [.. inside.Where(n => n.Name != "front"),
        Flat("water", 60, -205, 1560, 130, Color.Sky.Fade(.86f), 50), new Node("tub") { Position = new(60, -275), Size = new(1700, 200), With = { new Shape { Color = Color.White, Bottom = "#D3E2F2", Radius = 90, Shadow = 12 } } },
        .. inside.Where(n => n.Name == "front")]);

    /// <summary>
    /// Each entry pairs its spoken lines with one page, and the times on the page follow those
    /// lines: the square and the triangle come at 2.6 and 3.5 while Pip names them, Fox's shapes
    /// from 5 on. Change a line and its times need another look. Bear's jump starts at 2.5 and
    /// takes .5, so the boat tips at 3. Bath draws whatever is named "front" after water and tub,
    /// which is why only the mouse of the last page stands before the edge.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look, Fox! I have a square and a triangle."), ("fox", "I have a diamond! And an oval! And a line!")],
            Page(Place.Room, Friend("pip", -640, Pose.Wave), Big("paper square", -330, 120, 250).Comes(2.6f), Big("paper triangle", -40, 120, 250).Comes(3.5f), Friend("fox", 700, Pose.Cheer), Big("paper diamond", 320, 230, 220).Comes(5), Big("paper oval", 110, -130, 230).Comes(6), Big("paper line", 390, -130, 220).Comes(6.9f))),
        ([("pip", "A square has four corners. One, two, three, four!"), ("fox", "And a triangle has three. Ouch! That one is sharp!")],
            Page(Place.Room, Friend("pip", -720, Pose.Point), PaperBoat.Counted("square", -290, 70, 420, 2.3f), PaperBoat.Counted("triangle", 250, 70, 420, 5.4f), Friend("fox", 720, Pose.Point).Does(Pose.Cheer, 7))),
        ([("fox", "What can we make?"), ("pip", "Let me think … Yes! It's a boat!")],
            Page(Place.Room, Friend("fox", -660, Pose.Think).Does(Pose.Cheer, 5), PaperBoat.Building(0, 80, 780, 1.4f), Friend("pip", 680, Pose.Think).Does(Pose.Cheer, 4.2f))),
        ([("mouse", "I'm the captain! Off we go!"), ("fox", "It can swim! It sails across the bath!")],
            Bath(Group("boat", -560, 70, 560, 560, Big("paper boat", 0, 0, 560), Friend("mouse", 155, Pose.Wave, .5f, -115)).Moves(330, 70, 1.2f, 6).Turns(4, 1.4f, 1).Turns(-4, 2.8f, 1.2f).Turns(4, 4.4f, 1.2f).Turns(0, 6, 1).Sounds("fx:splash", 1.2f))),
        ([("bear", "A bath! I want to come in, too!"), ("mouse", "No, Bear! Nooo!")],
            Bath(Group("boat", 200, 70, 560, 560, Big("paper boat", 0, 0, 560), Friend("mouse", 155, Pose.Cheer, .5f, -115)).Turns(26, 3, .4f).Moves(560, 170, 3, .5f).Moves(640, -60, 3.6f, 1),
                Friend("bear", -1150, Pose.Cheer, 1.2f).Dressed(Role.Of("bear").Skin).Moves(-480, 60, 1.6f, .8f).Moves(-330, -330, 2.5f, .5f).Sounds("fx:splash", 2.9f), Big("💦", -620, 60, 330).Comes(3), Big("💦", -40, 90, 330).Comes(3.1f))),
        ([("mouse", "Bear! Where is our boat?"), ("bear", "It's on my head. Look, I have a new hat!")],
            Bath(Friend("bear", -130, Pose.Stand, 1.25f, -350).Dressed(Role.Of("bear").Skin).Does(Pose.Cheer, 3.6f), Big("paper boat", -130, 405, 250).Turns(10, 3, .4f).Turns(-8, 3.5f, .4f), Named("front", Friend("mouse", 560, Pose.Point, 1.2f)), Big("🫧", -600, 60, 230), Big("🫧", 300, 130, 170))));

    public Node V2() => Tell(words);

    // Not only paper has a shape.
    public Node V3() => On(Place.Park, new CardQuizPart().Around([],
        [("egg", "🥚", -550, -30, 200), ("kite", "🪁", 130, 260, 330), ("ice", "🧊", -230, -235, 230), ("pizza", "🍕", 110, -230, 230), ("ruler", "📏", 440, -235, 240), ("ball", "🏀", 760, -225, 240)],
        ("Find a diamond! It can fly.", "kite"), ("What do we need for a long line?", "ruler"), ("Find an oval! We can eat it.", "egg"),
        ("Find a triangle! It has tomatoes on it.", "pizza"), ("It has no corners, and it isn't an oval. It's round!", "ball"), ("Find a cube! It's very cold.", "ice")));

    public Node V4()
    {
        var part = new C4_L18_V4();
        Tell(part, "A triangle has three corners. One, two, three!", "A diamond has four corners. Count them!", "And an oval? It has no corners at all.");
        // Shape i is shown with line i above, so both lists need the same length and sequence.
        Node[] told = [PaperBoat.Counted("triangle", 150, 40, 620, 2), PaperBoat.Counted("diamond", 150, 40, 620, 1.8f), Big("paper oval", 150, 40, 620).Turns(360, 1, 2)];
        // The flag says whether the sentence is true of the picture. The last string then gives
        // the reason, or puts a false sentence right, so flag and string must be changed together.
        return YesOrNo(part, told.Select((shape, i) => Page(Place.Classroom, Friend("owl", -660, i == 1 ? Pose.Wave : Pose.Point, 1.1f), shape)),
            ("paper triangle", "A triangle has three corners.", true, "One, two, three!"), ("paper oval", "An oval has two corners.", false, "An oval has no corners."), ("paper square", "A square has four corners.", true, "One, two, three, four!"),
            ("paper diamond", "This is a line.", false, "It's a diamond."), ("paper cube", "This cube looks like a box.", true, "It's a nice box for a present."), ("paper line", "This is an oval.", false, "It's a line."));
    }

    public Node V5()
    {
        const string line = "What do I have here? Listen and find it!";
        // Six cards and six questions, each card being the answer once. The answer after each
        // question must equal a card's name, either a word's text or "triangle".
        return FindSeveral(new C4_L18_V5 { initStr = line, initAudio = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("triangle", "paper triangle")],
            ("Is it a cube? No! It looks like an egg. It's an oval.", "oval"), ("It can be long or short, and I draw it with a pencil.", "line"), ("It has three corners. Find it!", "triangle"),
            ("Is it a triangle? No, it has four corners, like a kite.", "diamond"), ("I can put things into it, like into a box.", "cube"), ("Ouch! What is in the red ring?", "corner"));
    }

    public Node V6() => Dialogue(
        ("jun", "Mei, do you know what I have in my hand?", "❓"), ("mei", "It has eight corners. It's a cube!", "paper cube"),
        ("jun", "Yes! Can you count the corners again?", "🔢"), ("mei", "Eight … seven … Oh! Now there are only six!", "🧊"),
        ("jun", "Where are the corners?", "❓"), ("mei", "They are on the floor. It's an ice cube, Jun!", "💧"),
        ("jun", "Oh no! Can I have a new one?", "🧊"), ("mei", "Yes. But put it in your juice!", "🧃"));

    // The bath is full, and with every miss Bear comes a little nearer.
    public Node V7()
    {
        const string line = "Spell the words! But be careful: Bear wants to get in.";
        (string Text, Sprite Picture)[] spelled = [("line", "paper line"), ("oval", "paper oval"), ("cube", "paper cube"), ("corner", "paper corner")];
        const float middle = -270;
        // The part takes the number of words from problems, and questionNum picks the panel and
        // the letters. Problems, slot_objs and letter_objs must therefore all follow the sequence
        // of spelled.
        var part = new C4_L18_V7 { init_str = line, init_clip = Spoken(line), problems = [.. spelled.Select(w => Ask($"Spell the word {Marked(w.Text)}.", $"{w.Text},{w.Text}"))] };
        // Gaps stand in spelling order. A gap must begin without children, because the part takes
        // a word as complete once every gap has one.
        var places = spelled.Select(w => w.Text.Select(letter => Gap($"{letter}", 168, 168)).ToArray()).ToArray();
        // Sorting hides the spelling: "line" is offered as e, i, l, n. Both r's of "corner"
        // remain, and as cards are known by their letter alone, either fits either gap.
        var letters = spelled.Select(w => w.Text.Order().Select(letter => DragCard($"{letter}", 168, 168)).ToArray()).ToArray();
        // Cards and nodes are flattened in the same sequence, so entry n of one list describes
        // entry n of the other: 4 + 4 + 4 + 6 = 18 of each. The same goes for the dragged letters
        // below.
        part.slotItems = [.. places.SelectMany(p => p).Select(p => new Card { _identifier = p.Name })];
        part.slotItemList = [.. places.SelectMany(p => p)];
        part.dragItems = [.. letters.SelectMany(l => l).Select(l => new Card { _identifier = l.Name })];
        part.dragItemList = [.. letters.SelectMany(l => l)];
        // The part reads child 1 of each panel as the row of gaps, so the picture must stay child
        // 0 and nothing but gaps may go into "places". The longest word, at steps of 186, spans
        // 1098 and ends near 279, clear of the window that begins at 390.
        part.slot_objs = [.. spelled.Select((w, i) => Group(w.Text, middle, 0, 0, 0, Panel("picture", 0, 330, 300, 300, Color.White, new Springy(), Pic(w.Picture, 0, 0, 240)),
            Group("places", 0, 60, 0, 0, places[i].Zip(SideBySide(w.Text.Length, 186), (place, x) => place.At(x, 0)))))];
        // Only homes may be children here, each with its letter as child 0: the part notes these
        // pairs at the start and uses them to bring the letters back after a sinking.
        part.letter_objs = [.. letters.Select((row, i) => Group($"letters of {spelled[i].Text}", middle, -200, 0, 0, row.Zip(SideBySide(row.Length, 186), (card, x) => Home(card, x))))];
        // Just the first word is to be seen at the start. From then on the part shows the current
        // one and hides the others.
        foreach (var later in part.slot_objs.Skip(1).Concat(part.letter_objs.Skip(1))) later.Hide();
        // One picture for each count of misses from 0 to 4, because the part uses that count as
        // the index. The fifth miss sets it back to 0 and brings up the sign, so five pictures are
        // enough, and with fewer the part reports a lack.
        part.ships = [.. Enumerable.Range(0, 5).Select(hits =>
        {
            // Each miss lowers the boat by 52 and lifts Bear by 44. The water's top lies at -235 +
            // 130 = -105, so the boat's middle is still above it after three misses, at -72, and
            // below it after four, at -124.
            var boat = Pic("paper boat", -40 + hits * 6, 84 - hits * 52, 370);
            boat.Angle = hits * 7;
            var stage = Group($"hits {hits}", 0, 0, 500, 700, new PopUp(), boat, Pic("🐻", 130, -190 + hits * 44, 210));
            return hits == 0 ? stage : Later(stage);
        })];
        // The button calls the part directly: the sign goes, the letters go home, and the quiz
        // starts again with one more letter of each word already laid, though never the last one.
        part.gameover = Later(Cover("game over", Color.Ink.Fade(.4f), Panel("sign", 0, 60, 1000, 560, Color.White, new PopUp(), Pic("🐻", -130, 150, 210), Pic("paper boat", 130, 150, 210),
            Text("Splash! Bear is in the bath.", 72, 0, -20, 940, weight: 800), TextButton("again", "Try again", 0, -165, 460, 150, Color.Green, part.Btn_TryAgain))));
        // What comes later is drawn on top: the water has to follow the ships to cover them, and
        // the sign has to be last to lie over everything. The mask keeps boat and water inside the
        // rounded window.
        return On(Place.Bathroom, Scene(part, [.. part.slot_objs, .. part.letter_objs,
            Panel("window", 660, 60, 540, 740, Color.White),
            Group("bath", 660, 60, 500, 700, [new Mask { Radius = 36 }, new Shape { Color = "#DDF4FA", Bottom = "#BDE6F2" }, .. part.ships, Flat("water", 0, -235, 500, 260, Color.Blue.Lighter(.2f).Fade(.86f), 0), .. SideBySide(3, 160).Select((x, i) => Pic("🫧", x, -300 + i % 2 * 60, 90))]),
            part.gameover]));
    }

    public Node V8()
    {
        const string line = "The bath is empty now. Let's play at the beach!";
        // Ten questions for eight cards: "corner" and "cube" are each the answer twice, so a card
        // that has been found must still be there to be chosen again.
        return Closing(FindSeveral(new C4_L18_V8 { init_str = line, init_clip = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("triangle", "paper triangle"), ("boat", "paper boat"), ("ball", "🏀")],
            ("It has three corners. What is it?", "triangle"), ("It has no corners, and it looks like an egg. What is it?", "oval"), ("Which one looks like a box?", "cube"), ("It has four corners, like a kite. What is it?", "diamond"), ("I take a ruler and a pencil. What do I draw?", "line"),
            ("What is in the red ring?", "corner"), ("The friends made it of paper, and it can swim. What is it?", "boat"), ("Is it an oval? No, it's round, and it can jump!", "ball"), ("A square has four of them. What are they?", "corner"), ("Jun had a very cold one, and then it was water. What is it?", "cube")));
    }
}
