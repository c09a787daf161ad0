namespace Kestova.Camps;

/// <summary>
/// A sentence with its gap, "He [couldn't] ride a bike.", the card that fills it, what is said then, and what is seen:
/// somebody, and perhaps a thing and the place. While the reply is said one may see what comes of it, placed from the picture's middle.
/// </summary>
sealed record PicturedGap(string Line, string Card, string Reply, Sprite Who, Sprite? What = null, Sprite? Where = null, Node? After = null)
{
    /// <summary>As it is heard.</summary>
    public string Spoken => Line.IndexOf('[') is >= 0 and var gap ? $"{Line[..gap]}…{Line[(Line.IndexOf(']') + 1)..]}" : Line;

    public string Word => SentenceScenes.Found(Line);
}

/// <summary>Scenes for <see cref="PicturedDrags"/>.</summary>
static class GapsUnderPictures
{
    const float Left = -190, Right = 497, Top = 165, Height = 450;

    /// <summary>Pictures at the left, a sentence at the right, and below them the cards, which <see cref="Word"/> makes.</summary>
    public static Node Of(PicturedDrags part, Place place, IReadOnlyList<Node> cards, params IReadOnlyList<PicturedGap> asked)
    {
        const float letters = 58, wide = 720;
        var gap = asked.Max(a => new Label(a.Word, letters) { Weight = 800 }.Measure().X) + 50;
        Node[] after = [.. asked.Select(a => Later(Group("after", Left, Top, 620, Height,
            new Mask { Radius = 44 },
            Flat("paper", 0, 0, 620, Height, Color.White),
            Pic(a.Where, 0, 0, 560),
            a.After)))];
        var sentences = asked.Select((a, i) =>
        {
            var sentence = Gapped(a.Line, letters, gap, wide - 60);
            var at = sentence["gap"].Position;
            return Later(Group($"sentence {i + 1}", Right, Top, 0, 0, sentence,
                // A card may fall anywhere into the sentence.
                Group($"gap {i + 1}", 0, 0, wide, Height, new Shape { Color = Color.Clear },
                    Later(a.Card,
                        Group("",
                            at.X, at.Y, gap, letters * 1.7f,
                            new Springy(),
                            a.After is null ? null : new ComesAlive { Does = after[i], Stays = false },
                            Text(a.Word, letters, 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800))))));
        }).ToArray();
        PlacesFor(part, [.. sentences.Select((s, i) => s[$"gap {i + 1}"])]);
        part.problems = [.. asked.Select((a, i) => Ask(a.Spoken, $"{a.Card},gap {i + 1}"))];
        return Build(part,
            place, cards, asked, Left,
            Flat("paper", Right, Top, wide, Height, "#FFFDF5"),
            Group("sentences", 0, 0, 0, 0, [new TurnsWithQuestions(), .. sentences]),
            Group("what comes of it", 0, 0, 0, 0, after));
    }

    /// <summary>Friends are dragged into the picture itself, and stay there for a moment. The question stands beside it.</summary>
    public static Node WhoIsIt(PicturedDrags part,
        Place place,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<PicturedGap> asked)
    {
        const float size = 250;
        var picture = Group("picture", Left, Top, 620, Height,
        [
            new Shape { Color = Color.Clear },
            .. cards.Select(c => Later(c.Name, Pic(c.Picture, 150, -30, 340,
                new Springy(),
                // What comes with who was brought.
                Group("after", -150, 30, 0, 0, [new TurnsWithQuestions(), .. asked.Select(a => Later(AsOne(a.Card == c.Name ? a.After : null)))])))),
        ]);
        PlacesFor(part, picture);
        part.problems = [.. asked.Select(a => Ask(a.Spoken, $"{a.Card},picture"))];
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        return Build(part,
            place,
            [.. cards.Select(c => DragCard(c.Name, size, size, c.Picture).With(RightMark(size, size)))],
            asked, Left, picture,
            Flat("paper", Right, Top, 720, Height, "#FFFDF5"),
            Group("lines", Right, Top, 0, 0,
                [new TurnsWithQuestions(), .. asked.Select(a => Later(Text(a.Line, 70, 0, 0, 640, 360, weight: 800)))]));
    }

    static Node Build(PicturedDrags part,
        Place place, IReadOnlyList<Node> cards, IReadOnlyList<PicturedGap> asked, float middle, params IReadOnlyList<Node> over)
    {
        part.right_clip = Spoken(asked.Select(a => a.Reply));
        if (part.dragItems.Length == 0) part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name })];
        part.dragItemList = [.. cards];
        var (where, who, what) = (Pic(asked[0].Where, 0, 0, 560), Pic(asked[0].Who, -135, -20, 340), Pic(asked[0].What, 165, -50, 240));
        (part.question_sbuject, part.subject_sprite) = (who.Get<Picture>(), [.. asked.Select(a => a.Who)]);
        if (asked.Any(a => a.What is not null)) (part.question_verb, part.verb_sprite) = (what.Get<Picture>(), [.. asked.Select(a => a.What)]);
        if (asked.Any(a => a.Where is not null)) (part.question_img, part.img_sprite) = (where.Get<Picture>(), [.. asked.Select(a => a.Where)]);
        var step = cards[0].Width + 24;
        return On(place, Scene(part,
        [
            Host(),
            Panel("frame", middle, Top, 620, Height, Color.White, where, who, what),
            .. over,
            Group("cards", 215, -232, 0, 0, cards.Zip(SideBySide(cards.Count, step), (card, x) => Home(card, x))),
        ]));
    }

    /// <summary>A card with a written word.</summary>
    public static Node Word(string word, float width = 330, int longest = 0) => DragCard(word, width, 130, longest: longest).With(RightMark(width, 130));
}
