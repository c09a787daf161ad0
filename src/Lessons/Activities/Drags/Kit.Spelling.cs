using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Words whose letters lie on the ground, before the feet of whoever has to do with them.
public static partial class Kit
{
    /// <summary>Where feet stand behind the letters of <see cref="Spell"/>.</summary>
    public const float BehindLetters = -165;

    /// <summary>A place whose ground has room for letters below the feet.</summary>
    public static Node WithLetters(Backdrop place, params IEnumerable<IPiece?> there) => WithLetters(place, 1.5f, 0, there);

    static Node WithLetters(Backdrop place, float zoom, float x, params IEnumerable<IPiece?> there) => View(place, zoom, x, 200 * zoom - 40, there);

    /// <summary>Somebody or something that a word is about, and that grows with each letter: what is in it stands at 0.</summary>
    public static Node Spelled(float x, params IEnumerable<IPiece?> there) => Group("thing", x, BehindLetters, 0, 0, there);

    /// <summary>On the ground lie the letters of a word with gaps, and beside them those that are missing. Others may lie among them. Behind them stands what the word means.</summary>
    /// <param name="missing">So many letters are missing, first of all the vowel and the last one.</param>
    public static Node Spell(Word word, string others = "", int missing = 12)
    {
        var letters = string.Concat(word.Text.ToLowerInvariant().Where(char.IsLetter));
        string[] which = ["first", "second", "third", "fourth", "fifth", "sixth", "seventh", "eighth", "ninth", "tenth", "eleventh", "twelfth"];
        int[] asked = [.. new[] { Math.Max(0, letters.IndexOfAny([.. "aeiouy"])), letters.Length - 1 }.Concat(Enumerable.Range(0, letters.Length)).Distinct().Take(missing).Order()];
        // In the order of the alphabet they don't tell the word.
        char[] loose = [.. asked.Select(i => letters[i]).Concat(others).Order()];
        const float between = 110, y = -276;
        var step = Math.Min(172, (1740 - between) / (letters.Length + loose.Length));
        var size = step * .92f;
        var scene = DragThem(Script(new GladDragPart { holdsFast = true }), [.. loose.Select(letter => new Card { _identifier = $"{letter}" })],
            [.. loose.Select(letter => DragCard($"{letter}", size, size))],
            [.. asked.Select(i => Gap(which[i], size, size))],
            asked.Select(i => ($"The {which[i]} letter is {char.ToUpperInvariant(letters[i])}.", $"{letters[i]},{which[i]}")));
        var (row, cards) = (scene["places"], scene["cards"]);
        foreach (var (i, letter) in letters.Index())
            if (!asked.Contains(i)) row.Add(DragCard($"{letter}", size, size), i);
        row.Get<Row>()!.Spacing = cards.Get<Row>()!.Spacing = new(step - size, 0);
        (row.Position, cards.Position) = (new(-(loose.Length * step + between) / 2, y), new((letters.Length * step + between) / 2, y));
        // Nothing stays where a letter lay.
        foreach (var home in cards.Children) home.Get<Shape>()!.Color = Color.Clear;
        var thing = Pic(word.Picture, 0, 0, 560);
        thing.Pivot = new(.5f, 0);
        scene.Add(Spelled(0, thing), row.Index);
        scene.Add(WithLetters(Lesson.Here), 0);
        return scene;
    }

    /// <summary>
    /// Several words to spell, one after the other, each with letters that don't belong to it: <c>SpellThem((melt, "ao"), (heat, "i"))</c>.
    /// A word's question asks for it, and its sentence closes it. The more words there are, the fewer of their letters are missing.
    /// </summary>
    public static Node SpellThem(params IReadOnlyList<(Word Word, string Others)> words)
    {
        var stages = words.Select(w =>
        {
            var scene = By(new SpellPart(), () => Spell(w.Word, w.Others, Math.Clamp(7 / words.Count, 2, 4)));
            var part = scene.Get<SpellPart>()!;
            // Its letters name themselves when they have found their place.
            foreach (var (i, question) in part.problems.Index()) (question._questionText, question._questionAudio) = i > 0 || w.Word.Question == "" ? (null, null) : (w.Word.Question, Spoken(w.Word.Question));
            part.replies = [.. part.problems.Select((q, i) => i == part.problems.Length - 1 && w.Word.Sentence != "" ? w.Word.Sentence : char.ToUpperInvariant(q._answer[0]) + ".")];
            part.replyClips = Spoken(part.replies);
            return scene;
        }).ToArray();
        foreach (var (stage, next) in stages.Zip(stages.Skip(1))) stage.Get<SpellPart>()!.next = next;
        return Scene(Script(new Stages()), stages.Select((stage, i) => i == 0 ? stage : Later(stage)));
    }

    /// <summary>What happens with each word of <see cref="SpellThem"/>, as large as the stage. The word is spelled in the same place, and who is there looks on.</summary>
    public static Node AndThere(this Node spelling, params IReadOnlyList<Node> pages)
    {
        foreach (var (i, (stage, page)) in SpelledIn(spelling).Zip(pages).Index())
        {
            var thing = stage["thing"];
            // Nobody looks at himself: whoever is on the page may be in a picture that a lesson has painted.
            string[] there = [.. page.AllBelow<Actor>().Select(actor => actor.Who)], others = [Host().Name, Lesson.Guest, "owl", "pip", "panda", "rabbit"];
            others = [.. others[i..], .. others[..i]];
            var picture = thing.Below<Picture>()!.Sprite!.Name;
            string[] friends = [.. (picture.Any(char.IsAsciiLetter) ? others.Except(there).Where(who => !picture.Contains(who)) : there.Concat(others)).Distinct().Take(2)];
            // Each word has them at other sides, and another corner of its place.
            var (x, first, second, zoom, aside) = (i % 3) switch { 0 => (0, -640, 640, 1.5f, 0), 1 => (380, -700, -290, 2, -420), _ => (-330, 700, 290, 1.7f, 400) };
            thing.Position = new(x, BehindLetters);
            var place = page.AllBelow<Backdrop>().First();
            Happens(stage, WithLetters(new(place.Place, place.Mood) { Without = place.Without }, zoom, aside), page);
            stage.Add(Group("friends", 0, 0, 0, 0, friends.Select((who, n) => LooksOn(who, n == 0 ? first : second, n > 0))), thing.Index);
        }
        return spelling;

        static Node LooksOn(string who, float x, bool later)
        {
            var friend = Friend(who, x, Pose.Think, 1.05f / Math.Max(1, Role.Of(who).Size), BehindLetters);
            return later ? Later(friend) : friend;
        }
    }

    /// <summary>
    /// The same with somebody of your own behind the letters: <c>(WithLetters(Place.Kitchen, Friend("fox", -560, y: BehindLetters)), Spelled(130, Pic("🥚", 0, 90, 300)), then)</c>.
    /// </summary>
    public static Node AndThere(this Node spelling, params IReadOnlyList<(Node Place, Node Thing, Node Then)> pages)
    {
        foreach (var (stage, (place, thing, then)) in SpelledIn(spelling).Zip(pages))
        {
            stage.Add(thing, stage["thing"].Index);
            stage.Children[thing.Index + 1].Destroy();
            Happens(stage, place, then);
        }
        return spelling;
    }

    static Node[] SpelledIn(Node spelling) => [.. spelling.Children.Where(child => child.Get<SpellPart>() is not null)];

    static void Happens(Node stage, Node place, Node then)
    {
        stage["page"].Destroy();
        stage.Add(place, 0);
        stage.Add(Later(then), stage["places"].Index);
        stage.Get<SpellPart>()!.alive = then;
    }
}
