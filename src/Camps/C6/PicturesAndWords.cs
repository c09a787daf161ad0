namespace Kestova.Camps;

static class PicturesAndWords
{
    /// <summary>The word on a page that shows what it means.</summary>
    public static Node SignOf(string word) => Panel("word", 860 - word.Length * 21, 312, 110 + word.Length * 42, 150, Color.Yellow, new Springy(), Text(word, 92, 0, 0, 700, weight: 800));

    /// <summary>
    /// Three examples are told. Then pictures look out of windows, three at a time, and get their words when they are found, and after that words turn into their pictures.
    /// </summary>
    /// <param name="pictures">In the order in which they lie; the questions come in that of their numbers.</param>
    public static Node Of(TutorCards part,
        IReadOnlyList<(string Line, Sprite Picture, string Word)> examples,
        IReadOnlyList<(int Number, string Name, Sprite Picture, string Line)> pictures,
        params IReadOnlyList<(string Name, string Line)> words)
    {
        Sprite PictureOf(string name) => pictures.First(p => p.Name == name).Picture;
        (string Name, string Line)[] lying = [.. words.OrderBy(w => w.Name, StringComparer.Ordinal)];
        const float width = 570, height = 620;
        Node[] first = [.. pictures.Select((p, i) => Group(p.Name, (i % 3 - 1) * 610, 70, width, height,
            new Shape { Color = "#DDF1FF", Bottom = "#FFF6D8", Radius = 40, Border = 16, BorderColor = Color.White },
            RightMark(width, height),
            Group("face", 0, 15, 0, 0, Pic(p.Picture, 0, 0, 510)),
            Later(Written(p.Name, width + 10, Math.Min(92, width * 1.75f / p.Name.Length), 130).At(0, -236)),
            WrongSign(260)))];
        // The same words are called differently, since the pictures are still there.
        Node[] second = [.. lying.Select((word, i) => Group($"{word.Name}?", (i % 3 - 1) * 610, 70, width, height,
            new Shape { Radius = 50, Shadow = 12 },
            RightMark(width, height),
            Group("face", 0, 0, 0, 0),
            Written(word.Name, width, Math.Min(110, width * 1.7f / word.Name.Split(' ').Max(part => part.Length)), height),
            Later("normal", Pic(PictureOf(word.Name), 0, 0, 500, new Springy())),
            WrongSign(260)))];
        (part.tutor, part.tutorAudio) = ([.. examples.Select(e => e.Line)], Spoken(examples.Select(e => e.Line)));
        part.tutorTrans = Later(Group("examples", 0, 0, 0, 0, examples.Select((e, i) => Group(e.Word, (i - (examples.Count - 1) / 2f) * 590, 0, 0, 0,
            Panel("card", 0, 170, 480, 440, Color.White, Pic(e.Picture, 0, 0, 370)),
            Later("right",
                Panel("", 0, -180, 520, 170, Color.Yellow, new PopUp(), Text(e.Word, Math.Min(96, 840f / e.Word.Length), 0, 0, 500, weight: 800)))))));
        part.firstquiz = Later(Group("pictures", 0, 0, 0, 0, [FewAtOnce.Of(first, atOnce: 3), .. first]));
        part.secondquiz = Later(Group("words", 0, 0, 0, 0, [FewAtOnce.Of(second, atOnce: 3), .. second]));
        part.cardTransList = [.. first, .. second];
        part.cards =
        [
            .. pictures.Select(p => new Card { _identifier = p.Name, _sprite = p.Picture }),
            .. lying.Select(w => new Card { _identifier = $"{w.Name}?" }),
        ];
        part.problems = [.. pictures.OrderBy(p => p.Number).Select(p => Ask(p.Line, p.Name)), .. words.Select(w => Ask(w.Line, $"{w.Name}?"))];
        return Scene(part, part.tutorTrans, part.firstquiz, part.secondquiz);

        static Node Written(string word, float width, float letters, float height) =>
            Named("letter", Panel("", 0, 0, width, height, Color.Yellow, new Springy(), Text(word, letters, 0, 0, width - 16, height - 10, weight: 800)));
    }
}
