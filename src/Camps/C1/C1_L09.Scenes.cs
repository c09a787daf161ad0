/*
 * Builds the scenes V1 to V8 of a lesson about getting ready in the morning, with its cover,
 * places and hosts. V2 and V7 hand a table of words to a ready-made game. The others create a part
 * object, fill its lists with nodes and return a scene that contains those same nodes. Spoken
 * lines, pages and clickable things are matched by position alone, so a list can't be reordered
 * without its partner. Small static methods build what is repeated, such as beds, verses and
 * marked things.
 */
namespace Kestova.Camps;

/// <summary>So early in the morning: face, hair, teeth, brush, comb and clothes.</summary>
public sealed class C1_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("So early in the morning", "🪥");

    /// <summary>
    /// The order follows the scenes: the fifth place is the garden, where V5 is set, and the sixth
    /// the hills, where V6 begins.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Bathroom, Place.Bathroom, Place.Bathroom, Place.Garden, Place.Hills, Place.LivingRoom, Place.Bathroom];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// In V1 Fox wears it from the mirror page to the page where he is combed; the pages after that
    /// leave it out, which is how the combing shows.
    /// </summary>
    static readonly Sprite wild = "hair-strands #C0561E";

    /// <summary>Somebody lies in it, under a blanket.</summary>
    internal static Node Bed(string who, float x, Color blanket)
    {
        // Heads lie on the pillow, whatever the size.
        var sleeper = Friend(who, 170 - 210 * Role.Of(who).Size, Pose.Sleep, .95f, -10);
        // The pillow is at the right, at 300, so the sleeper has to face that way. The x above
        // shifts with the size: -40 for size 1, but 65 for size .5, since a smaller body must lie
        // nearer to the pillow.
        sleeper.Get<Actor>()!.FacesRight = true;
        // The sleeper comes after mattress and pillow and before the blanket, so he lies on the
        // first two and under the last. Sleeper finds the blanket by its name, which therefore has
        // to stay.
        return Group("bed", x, -180, 900, 420,
            Panel("head", 410, 40, 60, 400, "#B97B4B"),
            Panel("foot", -410, -40, 60, 250, "#B97B4B"),
            Panel("mattress", 0, -70, 800, 130, Color.White),
            Panel("pillow", 300, 30, 190, 90, "#DCEBFF"),
            sleeper,
            Panel("blanket", -130, 10, 560, 250, blanket));
    }

    /// <summary>Somebody sleeps in it: the face is seen, and the blanket covers the rest.</summary>
    internal static Node Sleeper(string who, float x, Color blanket)
    {
        var bed = Bed(who, x, blanket);
        // Against Bed, the sleeper moves 60 to the right and 60 down. The blanket's left edge
        // stays at -410 and its lower edge at about -115, but the right edge goes back from 150 to
        // 56, which frees the face, and the top rises from 135 to 220. Both are looked up by the
        // names Bed gave them.
        bed[who].Position = new(230 - 210 * Role.Of(who).Size, -70);
        (bed["blanket"].Position, bed["blanket"].Size) = (new(-177, 52), new(466, 336));
        bed["blanket"].Get<Shape>()!.Radius = 90;
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L09_V1();
        var scene = Scene(part,
            Page(Place.Bedroom, Sleeper("fox", 480, Color.Blue), Big("⏰", -560, -190, 300), Big("💤", 640, 190, 190)),
            Page(Place.Bedroom, Sleeper("fox", 480, Color.Blue), Friend("pip", -1150, Pose.Stand).Walks(-260).Does(Pose.Wave, 2)),
            Page(Place.Bathroom, Friend("fox", 260, Pose.Think, 1.15f, wears: wild), Friend("pip", -420, Pose.Cheer), Big("🪞", 720, 90, 380)),
            Page(Place.Bathroom, Friend("fox", 260, Pose.Hold, 1.1f, holds: "🧼", wears: wild), Friend("pip", -420, Pose.Point), Big("🫧", 20, 260, 170).Comes(.8f).Moves(-60, 420, 1, 4), Big("🫧", 560, 200, 220).Comes(1.3f).Moves(640, 400, 1.5f, 4)),
            Page(Place.Bathroom, Friend("fox", 260, Pose.Hold, 1.1f, holds: "🪥", wears: wild), Friend("pip", -420, Pose.Point), Big("🦷", 690, 120, 260).Comes(.8f), Big("✨", 800, 270, 150).Comes(1.6f)),
            Page(Place.Bathroom, Friend("pip", -200, Pose.Hold, holds: "🪮").Walks(-80, 1), Friend("fox", 260, Pose.Stand, 1.1f, wears: wild)),
            Page(Place.Bedroom, Friend("fox", 260, Pose.Stand, 1.1f).Gets("👕", .8f), Friend("pip", -420, Pose.Point), Big("👖", 620, -60, 240).Comes(1.6f), Big("🧦", 800, -170, 200).Comes(2)),
            Page(Place.Garden, Friend("fox", -1150).Walks(-300).Does(Pose.Cheer, 2.4f), Friend("pip", 1150).Walks(300).Does(Pose.Cheer, 2.4f), Big("🌞", 0, 320, 260)));
        // The pages are read back from the scene, so whatever else is put into the Scene call
        // above would count as a page too.
        part.itemsList = [.. scene.Children];
        Tell(part,
            ("pip", "Good morning, Fox! Wake up!"),
            ("fox", "Good morning, Pip. Oh no! Look at my hair!"),
            ("pip", "First, wash your face."),
            ("pip", "Now brush your teeth."),
            ("pip", "And I comb your hair."),
            ("pip", "Put on your clothes."),
            ("fox", "Clean face, clean teeth! Let's play!"));
        return scene;
    }

    /// <summary>
    /// Each question has to fit one card only, so a new entry must not be a second answer to a
    /// question already here.
    /// </summary>
    public Node V2() => TapTheCard(
    [
        new("toothbrush", "🪥", "I brush my teeth.", "What do you brush your teeth with?"),
        new("comb", "🪮", "I comb my hair.", "What do you comb your hair with?"),
        new("soap", "🧼", "I wash my face.", "What do you wash your face with?"),
        new("cup", "coffee-mug #4FA3FF", "I drink milk.", "What do you drink milk from?"),
        new("fork", "🍴", "I eat noodles.", "What do you eat noodles with?"),
    ]);

    public Node V3()
    {
        var part = new C1_L09_V3();
        // Fox turns to the mirror on the wall again and again.
        static Node Before(Sprite? holds, params IEnumerable<IPiece?> with) =>
            Page(Place.Bathroom, [Friend("fox", -120, holds is null ? Pose.Think : Pose.Hold, 1.3f, holds: holds), .. with]);
        // There he sees his face, and which of his teeth are yellow.
        static Node Face(int yellow, Color shade, params IEnumerable<IPiece?> with) => Group("face", 0, 0, 640, 640,
            [.. Enumerable.Range(0, 3).Select(i => Group("tooth", i * 72 - 72, -85, 84, 84, new Picture("🦷") { Color = i < yellow ? shade : Color.White })), .. with]);
        Color dirty = "#FFD02E";
        // One face for each look in the mirror, in the order of the story. The number says how
        // many teeth are tinted, counted from the left: Face(1, dirty) tints the one at -72 and
        // leaves those at 0 and 72 white. This must come before itemsList, whose mirror spreads
        // the faces into its children.
        part.faces =
        [
            Face(3, dirty), Face(1, dirty), Face(1, "#FFF0A0"),
            Face(0, dirty, Pill("dirt", -48, 40, 52, 38, "#7A5233"), Pill("dirt", 44, 88, 44, 34, "#7A5233"), Pill("dirt", 30, 22, 30, 24, "#7A5233")),
            Face(0, dirty, Pic("✨", 200, 230, 170)),
        ];
        // Four pictures serve the whole story: 0 washing, 1 brushing, 2 combing, 3 the mirror.
        // Only the mirror changes from one visit to the next, by its faces.
        part.itemsList =
        [
            Before("🧼", Big("🚿", 420, 330, 300), Big("💦", 330, 80, 200).Comes(.5f), Big("🫧", -480, 190, 230).Comes(.9f), Big("🫧", 180, 330, 150).Comes(1.4f)),
            Before("🪥", Big("🦷", 470, 160, 330), Big("✨", 640, 310, 170).Comes(1)),
            Before("🪮", Big("🪮", 480, 150, 330), Big("✨", 660, 310, 170).Comes(1)),
            Before(null, Group("mirror", 490, 90, 640, 640, [new Springy(), Pic("🪞", 0, 0, 640), Pic("🦊", 0, 65, 200), .. part.faces])),
        ];
        Tell(part,
            "Fox looks in the mirror. His teeth are yellow!",
            "He takes his brush. He brushes his teeth.",
            "He takes his comb. He combs his hair.",
            "He looks in the mirror. One tooth is still yellow!",
            "He brushes his teeth again. Up and down!",
            "He looks in the mirror. Nearly white!",
            "One more time. Brush, brush, brush!",
            "Now his hair. Comb, comb, comb!",
            "He looks in the mirror. Oh, his face is dirty!",
            "He washes his face with soap.",
            "Now his hair is wet. He combs it again.",
            "And his teeth? One last brush!",
            "He looks in the mirror. Hello, clean Fox!");
        var scene = Scene(part, part.itemsList);
        // The story opens at the mirror, with the face that has three yellow teeth, so picture 3
        // and face 0 are shown first.
        part.itemsList.ShowOnly(3);
        part.faces.ShowOnly(0);
        return scene;
    }

    public Node V4()
    {
        var part = new C1_L09_V4();
        Tell(part, "Look! This is the soap.", "Brush your teeth! Where is the toothbrush?", "Comb your hair! Where is the comb?", "Where is the mirror?", "Where is the cup?", "Put on your clothes! Where is the T-shirt?");
        return Tour(part, Place.Bathroom,
            ("🧼", -250, -95), ("🪥", 150, 245), ("🪮", 150, -95), ("🪞", -250, 245), ("coffee-mug #4FA3FF", 550, 245), ("👕", 550, -95));
    }

    // Things stand on two shelves.
    static Node Tour(C1_L09_V4 part, Place place, params (Sprite Thing, float X, float Y)[] things)
    {
        // The index passed to ClickItem follows the order of things, which V4 keeps equal to the
        // order of its spoken lines. Pictures are 235 high, so one at 245 reaches down to 127.5
        // and stands on the upper shelf, whose top is at 110 + 17 = 127.
        part.itemsList = [.. things.Select((t, i) => Marked(t.Thing, t.X, t.Y, 250, 250, Pic(t.Thing, 0, 0, 235)).Calls(part.ClickItem, i))];
        return Scene(part, [new Backdrop(place), Host(), Panel("shelf", 150, 110, 1250, 34, "#F2A65A"), Panel("shelf", 150, -230, 1250, 34, "#F2A65A"), .. part.itemsList, part.arrowTrans = Later(Finger()), part.wrongSign = WrongSign(150)]);
    }

    // Something to touch whose first child is its right mark.
    static Node Marked(Sprite name, float x, float y, float width, float height, params IEnumerable<Node> with) =>
        Group(name.Name, x, y, width, height, [new Shape { Color = Color.Clear }, RightMark(width, height), .. with]);

    public Node V5()
    {
        var part = new C1_L09_V5();
        Tell(part, "Look! This is my hair.", "Touch my nose.", "Touch my mouth.", "Touch my eyes.", "Where are the socks?", "Where is the T-shirt?", "Where are the trousers?", "Where is the dress?");
        // A large face looks over the fence, and the clothes hang on the line.
        (string Name, float X, float Y, float Width, float Height)[] face = [("hair", -480, 290, 380, 130), ("nose", -480, 48, 110, 80), ("mouth", -480, -55, 230, 100), ("eyes", -480, 155, 360, 110)];
        (Sprite Thing, float X)[] clothes = [("🧦", -20), ("👕", 260), ("👖", 540), ("👗", 810)];
        // Parts of the face come first and clothes after, in the order of the spoken lines. The
        // parts have no picture, only a clear area over the large face, so their places depend on
        // where that face is and how large.
        part.itemsList =
        [
            .. face.Select(f => Marked(f.Name, f.X, f.Y, f.Width, f.Height)),
            .. clothes.Select(c => Marked(c.Thing, c.X, 90, 260, 320, Pic(c.Thing, 0, -20, 260), Pill("peg", 0, 130, 22, 60, Color.Orange))),
        ];
        foreach (var (item, i) in part.itemsList.Select((item, i) => (item, i))) item.Calls(part.ClickItem, i);
        // The line hangs from 390, 225 in a curve: at i = 10 it is 580 to the side and 10 * 10 *
        // .4 = 40 higher. Pegs reach from 190 to 250 and so cover it even at the dress, where it
        // is at about 246. The large face comes before the items, which lie over it.
        return Scene(part,
        [
            new Backdrop(Place.Garden),
            new Node("line") { Position = new(390, 225), With = { new Line { Points = [.. Enumerable.Range(-10, 21).Select(i => new Vector2(i * 58, i * i * .4f))], Thickness = 8, Color = "#8A6A4A", Touchable = false } } },
            Pic("👦🏻", -480, 70, 700),
            .. part.itemsList,
            part.arrowTrans = Later(Finger()),
            part.wrongSign = WrongSign(150),
        ]);
    }

    public Node V6()
    {
        var part = new C1_L09_V6();
        part.itemsList =
        [
            Verse(Place.Hills, "🌞", null, "🌳", "🌳"), Verse(Place.Bathroom, "🧼", "🧼", "✋", "💦"), Verse(Place.Bathroom, "😊", "🧽", "😊", "💦"),
            Verse(Place.Bathroom, "🦷", "🪥", "🦷", "✨"), Verse(Place.Bathroom, "👩🏻‍🦱", "🪮", "✨", "✨"), Verse(Place.Bedroom, "👕", "👕", "👖", "🧦"),
        ];
        // One page for each verse, and the first is shown before the stage is put together.
        part.itemsList.ShowOnly(0);
        part.mainObj = new Node("stage") { With = { part.itemsList } }.Fill();
        part.mainObj.Zoom = .8f;
        var scene = Scene(part, new Backdrop(Place.Hills), part.mainObj);
        // A verse has four lines of twelve beats.
        const string first = "C3+E4:2 E4 E4:2 G4 A2+A4:2 G4 C3+E4:3 ", second = "G2+D4:2 D4 D4:2 E4 G2+F4:2 E4 G2+D4:3 ", last = "F2+A4:2 G4 G2+F4:2 D4 C3+E4:3 C3+C4+E4+G4:3";
        // One length for each verse, in the order of itemsList, so a new verse needs an entry in
        // both. The tune has 4 * 12 = 48 beats, which leaves about .235 for a beat in the first
        // verse.
        float[] verses = [11.291f, 11.667f, 11.625f, 11.125f, 11.5f, 11.9f];
        // Four notes lead in, then the same four lines are fitted to each verse's length. A note
        // without a number counts as one beat. The strings first and second end in a space because
        // they are joined without a separator.
        scene.Need<Speaker>().Clip = $"tune@marimba:C3+G4:0.729 E4:0.729 C3+G4:0.729 E4:0.73 {string.Join(' ', verses.Select(v => SpokenSong.Fit(v, first + second + first + last)))}";
        return scene;
    }

    // The friends dance to and fro with what they sing about.
    static Node Verse(Place place, Sprite above, Sprite? holds, Sprite left, Sprite right) => Page(place,
        Danced(Friend("fox", -380, holds is null ? Pose.Cheer : Pose.Hold, 1.1f, holds: holds), -380),
        Danced(Friend("pip", 380, Pose.Cheer, 1.1f), 380),
        Big(above, 0, 270, 330),
        Big(left, -790, 60, 230), Big(right, 790, 60, 230));

    static Node Danced(Node friend, float x)
    {
        // Five steps, 2.1 apart, go in turn to 90 right and 90 left of x. The last starts at 1.4 +
        // 4 * 2.1 = 9.8, before even the shortest verse, 11.125, is over.
        for (var step = 0; step < 5; step++) friend.Walks(x + (step % 2 == 0 ? 90 : -90), 1.4f + step * 2.1f);
        return friend;
    }

    /// <summary>
    /// The entries have the same form as in V2, but sentence and question stay empty: here a word
    /// and its picture are enough.
    /// </summary>
    public Node V7() => Duel(
    [
        new("apple", "🍎", "", ""), new("ball", "⚽", "", ""), new("teddy", "🧸", "", ""), new("robot", "🤖", "", ""), new("kite", "🪁", "", ""),
        new("train", "🚂", "", ""), new("egg", "🥚", "", ""), new("milk", "🥛", "", ""), new("hand", "✋", "", ""), new("nose", "👃", "", ""),
        new("toothbrush", "🪥", "", ""), new("comb", "🪮", "", ""), new("soap", "🧼", "", ""), new("T-shirt", "👕", "", ""), new("light", "💡", "", ""),
    ], new C1_L09_V7(), 6);

    public Node V8()
    {
        var part = new C1_L09_V8();
        Sprite[] helpers = ["🪥", "🪮", "🧼", "coffee-mug #4FA3FF", "🍴"];
        Sprite[] things = ["🧃", "🦷", "👩🏻‍🦱", "🦁", "⚽", "🚗", "🍰", "🪁", "😊", "🥛", "🌼", "🦶", "🍜", "💡", "🚂", "✋"];
        // Two rows of eight: thing 9, the milk, is in column 1 of the lower row, at -770 + 190 =
        // -580 and 130. A click passes on nothing but the index, so moving a thing in the list
        // changes what its number means to the part.
        part.topItemsList = [.. things.Select((thing, i) => Card(thing, -770 + i % 8 * 190, i < 8 ? 320 : 130, 172).Calls(part.ClickTopItem, i))];
        part.bottomItemsList = [.. helpers.Select((thing, i) => Card(thing, -560 + i * 280, -160, 230).Calls(part.ClickBottomItem, i))];
        // Each request takes one helper from the lower row and one thing from the upper: for the
        // milk these are the cup, 3, and the milk, 9.
        part.problems =
        [
            Ask("Wash your feet! Take the soap."), Ask("Comb your hair."), Ask("Eat the noodles."), Ask("Wash your hands."), Ask("Brush your teeth."), Ask("Wash your face."),
            Ask("Comb the lion's hair."), Ask("Drink the milk."), Ask("Drink the juice."), Ask("Eat the cake."), Ask("Wash your feet."),
        ];
        part.isTutorial = true;
        // Both card lists must be filled before this, as they are spread into the scene. The
        // finger isn't wrapped in Later, unlike in V4 and V5, so it is there from the start, when
        // isTutorial is set.
        var scene = Scene(part, [.. part.topItemsList, .. part.bottomItemsList, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
        return On(Place.Bathroom, WithCounter(scene, part));

        // The right mark comes before the picture, so it is the first child node, as in Marked.
        // The picture takes .8 of the card, 184 on a card of 230.
        static Node Card(Sprite thing, float x, float y, float size) => Group(thing.Name, x, y, size, size, new Shape { Radius = 44, Shadow = 10 }, RightMark(size, size), Pic(thing, 0, 0, size * .8f));
    }
}
