using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Words that keep a ship above the water.
public static partial class Kit
{
    /// <summary>
    /// Drag the letters of each word to their places before the ship is lost:
    /// <c>BuildWords("✉️", "Glug! Try again!", ("stamp", "🌷", "It has a flower, and it sticks."), …)</c>.
    /// </summary>
    /// <param name="cargo">What the ship carries.</param>
    public static Node BuildWords(Sprite cargo, string lost, params IReadOnlyList<(string Text, Sprite Picture, string Line)> words)
    {
        const int mistakes = 5;
        const float middle = 235, size = 158, step = 176;
        var part = Script(new WordShipPart());
        var ship = ShipFor(part, cargo, lost, mistakes);
        part.question = [.. words.Select(w => w.Line)];
        part.wordClips = Spoken(words.Select(w => $"{Capital(w.Text)}!"));
        part.top_sprite = [.. words.Select(w => w.Picture)];
        var (cards, slots) = (Group("card", middle, -226, 0, 0), Group("slot", middle, -38, 0, 0));
        foreach (var (w, word) in words.Index())
        {
            part.word_length = [.. part.word_length, part.problems.Length];
            var letters = word.Text.ToUpperInvariant();
            Node[] places = [.. letters.Select((letter, i) => Group($"{word.Text} {i + 1}", SideBySide(letters.Length, step).ElementAt(i), 0, size, size,
                new Shape { Color = Color.White.Fade(.75f), Radius = 40 },
                new Surface { Material = Material.Hollow },
                Later("right", AsOne(Panel("letter", 0, 0, size, size, "#FFF0BE", new Springy(), Text($"{letter}", 104, 0, 0, size, size, weight: 800))))))];
            // Two letters that don't belong there lie among them, in the order of the alphabet.
            char[] dealt = [.. letters.Concat("EAOTRNIS".Except(letters).Take(2)).Order()];
            Node[] dragged = [.. dealt.Select(letter => DragCard($"{letter}", size, size))];
            part.problems = [.. part.problems, .. letters.Select((letter, i) => new Question { _answer = $"{letter},{places[i].Name}" })];
            part.dragItems = [.. part.dragItems, .. dealt.Select(letter => new Card { _identifier = $"{letter}" })];
            part.dragItemList = [.. part.dragItemList, .. dragged];
            part.slotItems = [.. part.slotItems, .. places.Select(p => new Card { _identifier = p.Name })];
            part.slotItemList = [.. part.slotItemList, .. places];
            slots.Add(Later(Group(word.Text, 0, 0, 0, 0, places)));
            cards.Add(Later(Group(word.Text, 0, 0, 0, 0, dragged.Select((card, i) => Home(card, SideBySide(dealt.Length, step).ElementAt(i))))));
        }
        part.problems = [.. part.problems, new()];
        var shown = Pic(words[0].Picture, 0, 0, 320);
        part.topImg = shown.Get<Picture>();
        return On(Place.Sea,
            Scene(part,
                ship,
                Panel("picture", middle, 238, 390, 356, Color.White, shown),
                slots, cards,
                LostShip(cargo, lost, mistakes, part.EndOnClick)));
    }

    /// <summary>A ship that lies lower after every mistake; so many sink it. <see cref="LostShip"/> then covers the stage.</summary>
    public static Node ShipFor(WordShipPart part, Sprite cargo, string lost, int mistakes)
    {
        (part.wrongMaxCount, part.dragMode) = (mistakes, ITemDragDropMode.ReturnDragDropTrans);
        part.ship_sprite = [.. Enumerable.Range(0, mistakes).Select(hits => (Sprite)$"sinking ship {hits} {cargo.Name}")];
        part.lostClip = Spoken(lost);
        var ship = Pic(part.ship_sprite[0], -640, 50, 560);
        part.shipImg = ship.Get<Picture>();
        return ship;
    }

    /// <summary>The sign that says so when the ship is lost, "gameover", with a button to try again.</summary>
    public static Node LostShip(Sprite cargo, string lost, int mistakes, Action again) => Later(Cover("gameover",
        Color.Ink.Fade(.35f),
        Panel("sign",
            0, 40, 1100, 620, Color.White, new PopUp(),
            Pic($"sinking ship {mistakes} {cargo.Name}", 0, 130, 320),
            Text(lost, 66, 0, -90, 1000, 180, weight: 800)),
        TextButton("tryagain", "Again!", 0, -195, 340, 130, Color.Green, again).With(Later("right", RightMark(340, 130)))));

    /// <summary>
    /// Tap the letters of each word in a grid, or the pieces from which it is made:
    /// <c>TapOnBoard(part, "🎁", 1, 3, ["ly", "slow", "quick"], (["slow", "ly"], "🐌", "Slowly!"), …)</c>. Ten mistakes sink the ship.
    /// </summary>
    /// <param name="cargo">What the ship carries.</param>
    /// <param name="pieces">What lies in the grid, in any order.</param>
    public static Node TapOnBoard(LetterGridShip part, Sprite cargo, int rows, int columns, IReadOnlyList<string> pieces,
        params IReadOnlyList<(string[] Pieces, Sprite Picture, string Said)> words)
    {
        (part.row, part.column, part.s_words) = (rows, columns, [.. pieces]);
        part.s_parent = Group("letters", 250, 0, 1500, 900);
        part.data = [.. words.Select(w => new Data { obj = Later(Panel("picture", 400, 320, 330, 320, Color.White, new Springy(),
            Pic(w.Picture, 0, 0, 290))), txt = w.Pieces, sound = [Spoken(w.Said)] })];
        var (found, wrong) = (Later("found", Pic("⭐", 70, 52, 64)), WrongSign(80));
        part.m_outlineBtn = Later(Group("letter", 0, 0, 200, 160,
            new Node("back") { With = { new Shape { Radius = 36 } } }.Fill(8),
            new Button(),
            new C_Btn_Sel { r_Obj = found, x_Obj = wrong },
            Inside(new Node("text")
            {
                With =
                {
                    new Label("", 78) { Weight = 800, Touchable = false },
                    new Animator { Enabled = false, Motions = [new() { Name = "beat", Length = 1, Loop = true,
                        Tracks = [Track.Of("", Moves.Scale, (0, 1), (.5f, 1.3f), (1, 1))] }] },
                },
            }),
            found,
            wrong));
        part.m_ship = Later(Group("ship", -640, 150, 560, 560,
            // It sails in a picture of its own, wherever the lesson is.
            Panel("sky", 0, 24, 550, 430, "#DDF3FF"),
            Group("images", 0, 0, 0, 0, Enumerable.Range(0, 11).Select(hits => hits == 0 ? Ship(0) : Later(Ship(hits)))),
            Later("buttons", AsOne(
                TextButton("again", "Once more", -190, -150, 340, 110, Color.Green).Calls(part.OnRetryClick, 1),
                TextButton("lesson", "Whole lesson", 190, -150, 360, 110, Color.Blue).Calls(part.OnRetryClick, 0)))));
        (part.countStartPos, part.counterTargetPos) = (Group("from", -1500, 150, 0, 0), Group("to", -640, 150, 0, 0));
        return On(Lesson.Here, Scene(part, [part.countStartPos, part.counterTargetPos, part.s_parent, part.m_outlineBtn,
            Friend(Lesson.Host, -660, Pose.Point, .54f), .. part.data.Select(d => d.obj), part.m_ship]));

        static Node Inside(Node text)
        {
            text.Fill().Size = new(-56, -14);
            return text;
        }

        Node Ship(int hits) => Pic($"sinking ship {hits} {cargo.Name}", 0, 10, 480);
    }

    /// <summary>The more holes, the lower it lies: "sinking ship 2 ✉️".</summary>
    internal static Node SinkingShip(int hits, Sprite cargo)
    {
        const float water = -150, top = 256;
        var ship = Group("ship", 0, -45 - hits * 24, 480, 480, Pic("sailing-ship", 0, 0, 470), Pic(cargo, -20, -82, 110));
        ship.Angle = hits * 5;
        return Group("sinking ship", 0, 0, 512, 512,
        [
            Group("above the water", 0, (top + water) / 2, 512, top - water, new Mask(), ship),
            Pic("scenery/swell", 0, water + 4, 512),
            .. Enumerable.Range(0, Math.Min(hits, 4)).Select(i => Pic("💦", (i - 1.5f) * 110, water + 50 + i % 2 * 30, 96)),
        ]);
    }
}
