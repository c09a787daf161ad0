/*
 * Builds drag exercises as trees of nodes. A card and the gap or slot it belongs to are matched by
 * item type alone, taken from the shared types array. Each public method creates a part, fills its
 * lists in the order in which the child meets them, and places the same nodes in the scene, so the
 * lists and the tree must be changed together. FirstLetters and MissingLetters share LetterCard
 * and GappedWord; Pack sets out its own slots, and its result can be chained by InStages.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>
    /// The lowest enum value is left out, so types[0] is the second one. An exercise that needs
    /// more types than this array holds fails with an index error.
    /// </summary>
    static readonly Item.ItemType[] types = Enum.GetValues<Item.ItemType>()[1..];

    static Node LetterCard(char letter, float size, Item.ItemType type) => DragCard($"{letter}", size, size).Add(new Item { itemType = type }).Node;

    /// <summary>A picture, and its word with a gap for one letter.</summary>
    static Node GappedWord(Word word, int at, Item.ItemType type, float width = 1180, float height = 320)
    {
        // The picture takes about a square of the panel's height, and the letters share what is
        // left. At the default size that is 740: four letters keep 170 each, five shrink to 148.
        var letter = Math.Min(170, (width - height - 120) / word.Text.Length);
        // Centres the word right of the picture. Three letters of 170 at the default height stand
        // at -30, 140 and 310.
        float Place(int i) => height / 2 - 20 + (i - (word.Text.Length - 1) / 2f) * letter;
        return Panel(word.Text, 0, 0, width, height, Color.White,
        [
            Pic(word.Picture, -width / 2 + height / 2 + 20, 0, height * .8f),
            .. word.Text.Select((c, i) => i == at
                ? Gap("gap", letter, letter * 1.1f).At(Place(i), 0).With(new Slot { acceptedItemType = type })
                : Text($"{c}", letter * .95f, Place(i), 0, letter, weight: 800)),
        ]);
    }

    /// <summary>The words are told; then each lacks its first letter, and the child brings it.</summary>
    public static Node FirstLetters(IReadOnlyList<Word> words)
    {
        // Words with the same first letter share a type, so either card fits either gap: bat, cat,
        // bus get types 0, 1, 0.
        char[] letters = [.. words.Select(w => w.Text[0]).Distinct()];
        Item.ItemType TypeOf(Word word) => types[Array.IndexOf(letters, word.Text[0])];
        var size = Math.Min(190, 1500f / words.Count - 40);
        Item[] cards = [.. words.Select(w => LetterCard(w.Text[0], size, TypeOf(w)).Get<Item>()!)];
        var part = Script(new IntroDragSecondPart
        {
            introSectionCount = words.Count - 1,
            isGlad = true,
            cards = cards,
            answerTypeList = [.. words.Select(TypeOf)],
            itemTranforms = [.. cards.Select(c => Home(c.Node))],
            target_objs = [.. words.Select(w => Later(GappedWord(w, 0, TypeOf(w), height: 410).At(0, 185)))],
        });
        // Sentences first, then questions, both in word order: with four words, 0 to 3 tell and 4
        // to 7 ask. The contentList below must keep this layout.
        Tell(part, [.. words.Select(w => w.Sentence), .. words.Select(w => $"What does {w.Text} begin with?")]);
        // Who reads along would find the answer in the line.
        part.contentList = [.. words.Select(w => w.Sentence), .. words.Select(_ => "What does it begin with?")];
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), Later(Group("excercise", 0, 0, 1800, 800,
            [.. part.target_objs, Group("homes", 0, -210, 1800, size, [new Row { Spacing = new(40, 0) }, .. part.itemTranforms])]))]));
    }

    /// <summary>Something is packed, thing by thing: <c>Pack("🎒", "We go to the beach!", ("towel", "🧖"), …)</c>. It is a stage, and another one has to follow: see <see cref="InStages"/>.</summary>
    public static Node Pack(Sprite bag, string line, params IReadOnlyList<(string Name, Sprite Picture)> things)
    {
        var size = Math.Min(210, 1500f / things.Count - 40);
        // The type comes from the position, so even two things that look alike need their own
        // slots.
        Item[] cards = [.. things.Select((thing, i) => DragCard(thing.Name, size, size, thing.Picture).Add(new PackedItem { itemType = types[i] }))];
        var part = Script(new IntroDragPartNext { isGlad = true, cards = cards, answerTypeList = [.. cards.Select(c => c.itemType)], itemTranforms = [.. cards.Select(c => Home(c.Node))] });
        Tell(part, [line, .. things.Select((thing, i) => i == 0 ? $"First put in the {thing.Name}." : $"Now put in the {thing.Name}.")]);
        // What is in it looks out of it.
        var step = Math.Min(110, 330f / things.Count);
        // The slots lie on top of each other and differ only in type. Three pictures fan out to x
        // -110, 0 and 110. This query makes new nodes whenever it is enumerated, so spread it only
        // once.
        var inside = things.Select((thing, i) => Group($"place of {thing.Name}", 0, 0, 440, 420, new Slot { acceptedItemType = types[i] },
            Later("inside", Pic(thing.Picture, (i - (things.Count - 1) / 2f) * step, 165 - i % 2 * 20, 150))));
        Node Bag(float x, float y, float size) => Pic(bag, x, y, size);
        return On(Lesson.Here, Scene(part,
            Group("before", 0, 0, 1800, 800, Host(), Bag(60, -60, 420), Friend(Lesson.Guest, 640, Pose.Cheer)),
            Later(Group("excercise", 0, 0, 1800, 800,
            [
                .. LongTable(-930, 930, -70),
                Group("bag", 0, 128, 440, 420, [.. inside, Bag(0, -30, 370)]),
                Group("homes", 0, -215, 1800, size, [new Row { Spacing = new(40, 0) }, .. part.itemTranforms]),
            ]))));
    }

    /// <summary>Each word lacks a vowel, and every wrong letter lets a ship sink deeper. After four words there is a rest.</summary>
    public static Node MissingLetters(IReadOnlyList<Word> words)
    {
        const string vowels = "aeiou";
        var part = Script(new FillLetterDragPart { isGlad = true, m_ShipSound = "fx:splash" });
        Tell(part, "Ahoy! Find the missing letters, and the ship comes safely home.");
        var sections = new List<Node> { Group("hello", 0, 0, 1800, 800, Friend(Lesson.Guest, -640, Pose.Wave)) };
        // Problems and sections grow in step, one for one; the empty question belongs to the
        // greeting.
        var problems = new List<Question> { new() };
        foreach (var word in words)
        {
            // The greeting counts too: it and four words make five, so the rest becomes section 5,
            // and the next one section 10. None is added when no word follows.
            if (sections.Count % 5 == 0)
            {
                sections.Add(Later(Group("rest", 0, 0, 1800, 800, Friend(Lesson.Guest, -640, Pose.Cheer))));
                problems.Add(Ask("Well done! On we sail."));
            }
            // Without a small vowel, as in "fly", the first letter is the missing one.
            var at = Math.Max(0, word.Text.IndexOfAny([.. vowels]));
            // The number of sections shifts the choice below: for "cat" as first word, e, i, o, u
            // lose one and leave i and o.
            var right = word.Text[at];
            // Two other vowels lie beside the right one.
            char[] letters = [right, .. vowels.Where(v => v != right).Skip(sections.Count % 3).Take(2)];
            // The right letter is first in the array and so gets types[0], which the gap accepts;
            // Shuffled keeps its place from giving it away.
            sections.Add(Later(Group($"section {sections.Count}", 0, 0, 1800, 800,
                GappedWord(word, at, types[0], 1060, 300).At(-330, 160),
                Group("letters", -330, -175, 1060, 190, [new Row { Spacing = new(60, 0) }, new Shuffled(), .. letters.Select((letter, i) => Home(LetterCard(letter, 190, types[i])))]))));
            // The word is only spoken, as the written line would show the missing letter.
            problems.Add(new() { _questionText = "Which letter is missing?", _questionAudio = Spoken($"{word.Text}. Which letter is missing?") });
        }
        part.problems = [.. problems];
        // One entry for each word; the greeting and the rests have none.
        part.answerTypeList = [.. words.Select(_ => types[0])];
        part.StatePane = [.. Enumerable.Range(0, 10).Select(n => Group($"ship {n}", n == 0 ? -90 : 20, 0, 320, 320, Sinking(n)))];
        foreach (var ship in part.StatePane) ship.Hide();
        part.m_EndPanel = Later(Panel("end", -200, 60, 1000, 480, Color.White, new PopUp(),
            Text("Oh no! The ship has sunk.", 66, 0, 120, 940, weight: 800),
            TextButton("again", "Try again", 0, -80, 460, 160, Color.Green, part.ReplayQuiz)));
        // The water comes after the ships and covers what is below -30. The ships' middles go from
        // 90 down to -90, so the later ones lie deeper in it.
        return On(Place.Sea, Scene(part, [.. sections,
            Panel("frame", 620, 40, 540, 640, Color.White),
            Panel("sea", 620, 40, 500, 600, Color.Sky, [.. part.StatePane, Group("water", 0, -165, 500, 270, new Shape { Color = Color.Blue.Lighter(.1f), Bottom = Color.Blue.Darker(.15f), Radius = 44 })]),
            part.m_EndPanel]));

        static Node Sinking(int n)
        {
            var ship = Pic("⛵", 0, 90 - n * 20, 310);
            ship.Angle = n * -3;
            return ship;
        }
    }
}
