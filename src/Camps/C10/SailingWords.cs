/*
 * Builds the sea scene of a spelling part and hands the part its lines, clips, ship and the two
 * ends of the ship's way. Each word gets a hidden raft with its picture, a cell for each letter
 * and tiles to tap, whose taps go to the part. Happens is called on the finished scene, because it
 * looks up the rafts by their words.
 */
namespace Kestova.Camps;

static class SailingWords
{
    /// <param name="cargo">What the ship carries.</param>
    /// <param name="glad">Who cheers in the end.</param>
    /// <param name="words">Each with letters that don't belong to it.</param>
    public static Node Of(C10_L08_V8 part, Sprite cargo, string line, IReadOnlyList<Node> glad,
        params IReadOnlyList<(string Word, string Others, Sprite Picture, string Line)> words)
    {
        // A step of 168 leaves 18 between tiles of 150. Seven tiles still stand around the middle,
        // since 907 - 7 * 84 = 319 is more than 300; eight move left to 235.
        const float middle = 300, size = 150, step = 168;
        (part._questionCount, part.startText, part._startClip) = (words.Count, line, Spoken(line));
        (part.wordTexts, part.wordClips) = ([.. words.Select(w => w.Line)], Spoken(words.Select(w => w.Line)));
        (part.shipStartPos, part.shipTargetPos) = (Group("from", 0, 130, 0, 0), Group("to", -590, 130, 0, 0));
        // The ship is made before the scene because the victory page refers to it. Its ten images
        // lie in order of hits, so a child's index is its number of hits, and only image 0 starts
        // visible.
        part.m_ship = Later(Group("Ship", 0, 130, 700, 700,
            Group("images", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(hits => hits == 0 ? Look(0) : Later(Look(hits)))),
            Later("buttons", AsOne(
                TextButton("again", "Once more", -190, -190, 340, 100, Color.Green).Calls(part.OnRetryTapped),
                TextButton("lesson", "Whole lesson", 190, -190, 360, 100, Color.Blue).Calls(part.OnLessonTapped)))));
        // The words must be the first children, but the sea lies behind them.
        var water = Flat("water", 0, -290, 1960, 660, "#57BFF5", 0);
        water.Lowered = true;
        // Word and Others are merged without duplicates and sorted, so a letter that occurs twice
        // has one tile but two cells: "ball" with "s" gives the tiles a, b, l, s and four cells.
        return On(Place.Sea, Scene(part,
        [
            .. words.Select(w => Later(Word(w.Word, [.. w.Word.Concat(w.Others).Distinct().Order()], w.Picture))),
            part.shipStartPos,
            part.shipTargetPos,
            Later(Cover("over", Color.Ink.Fade(.3f), Later("victory", Page(Place.ShipDeck, [new Instead { of = part.m_ship }, .. glad])))),
            part.m_ship,
            water,
        ]));

        Node Look(int hits) => Pic($"sinking ship {hits} {cargo.Name}", 0, 50, 1050);

        // A raft carries it on its sail, and the letters float before that.
        Node Word(string word, char[] letters, Sprite picture) => Group(word, 0, 0, World.Width, World.Height,
            Plank(middle, 140, 44, 760),
            Cut("M -560 0 L 560 0 Q 530 90 440 110 L -440 110 Q -530 90 -560 0 Z", 16, "#C98A54", "#9A6236").At(middle, -130),
            Cut($"M -470 -300 L 470 -300 Q 540 0 {Math.Max(470, word.Length * step / 2 + 60)} 280 L {-Math.Max(470, word.Length * step / 2 + 60)} 280 Q -540 0 -470 -300 Z", 20, "#FFFDF5", "#EFE0C4").At(middle, 185),
            Plank(middle, 490, 1020, 36),
            Group("picture", middle, 270, 400, 400, new Springy(), Pic(picture, 0, 0, 400)),
            Group("answer", middle, -30, 0, 0, word.Zip(SideBySide(word.Length, step), (letter, x) => Group($"{letter}", x, 0, size, size,
                new Shape { Color = Color.White.Fade(.75f), Radius = 40 },
                Later(Group("mark", 0, 0, size, size, new Shape { Color = Color.Clear, Radius = 40, Border = 12, BorderColor = Color.Yellow })),
                Later(Text($"{letter}", 104, 0, 0, size, size, weight: 800))))),
            // In the middle, if there is room.
            Group("letters", Math.Min(middle, 907 - letters.Length * step / 2), -235, 0, 0, letters.Zip(SideBySide(letters.Length, step), (letter, x) => Panel($"{letter}", x, 0, size, size, "#FFF3D6",
                Text($"{letter}", 104, 0, 0, size, size, weight: 800),
                WrongSign(size * .6f)).Calls(part.OnLetterTapped))));
    }

    /// <summary>What a word means happens as soon as its last letter is there.</summary>
    public static Node Happens(this Node words, params IReadOnlyList<(string Word, Node Page)> pages)
    {
        // The raft is found by its name, so the word must be spelled just as it was given to Of.
        // The page waits hidden as "then".
        foreach (var (word, page) in pages) words[word].Add(Later(Named("then", page)));
        return words;
    }
}
