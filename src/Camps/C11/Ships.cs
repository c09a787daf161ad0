namespace Kestova.Camps;

/// <summary>
/// Letters to drag into the gaps of words while a ship gets more and more holes. A step without a line waits for its letter;
/// each fifth one has a line and passes.
/// All words are in one child, behind the told sections.
/// </summary>
public class LetterShip : FillLetterDragPart, ISpelling
{
    public bool Wants(Node card, Node place) =>
        card.Get<Item>() is { itemType: var type } && isCorrectItem(type) && place.Get<Slot>()?.AcceptsItem(type) == true;

    // Letters are asked for under the line that was told last.
    protected override int Matter => Array.FindLastIndex(problems, Math.Min(sectionNo, problems.Length - 1), p => !string.IsNullOrEmpty(p._questionText));

    protected override Node? SectionAt(int section) => Node.Child(Math.Min(section, introSectionCount + 1));

    public override void PlayContent(int order)
    {
        if (problems.ElementAtOrDefault(sectionNo)?._questionAudio is not null) base.PlayContent(order);
    }
}

/// <summary>The same with something else to do in each step, a child each. Every step with a line passes when it is told.</summary>
public class StepShip : LetterShip
{
    protected override Node? SectionAt(int section) => Node.Child(section);

    protected override bool Passes(int section) => true;
}

/// <summary>Shows where the next answer belongs.</summary>
public sealed class NextGap : Component
{
    /// <summary>So many answers come before.</summary>
    public int answer;

    protected override void OnFrame() => Node.Opacity = Node.Above<IntroDragPart>()?.answerNum == answer ? 1 : 0;
}

static class Ships
{
    const int Pictures = 10;
    const float X = -640, Y = 50;

    /// <summary>
    /// A ship that loses its letters:
    /// <c>new C11_L05_V8().Sails("🍱", ("pip", "The letters fell into the sea!"), ("l____", "lunch", "🍱", "Lunch! Now we can sail."), …)</c>.
    /// Every word has four gaps, and its line follows when it is whole.
    /// </summary>
    public static Node Sails(this LetterShip part, Sprite cargo, (string Who, string Line) opening,
        params IReadOnlyList<(string Gaps, string Word, Sprite Picture, string Line)> words)
    {
        const float middle = 255, letter = 165;
        part.isGlad = true;
        part.problems = [opening.Who.Asks(opening.Line, ""), .. words.SelectMany(w => new Question[] { new(), new(), new(), new(), Ask(w.Line) })];
        part.answerTypeList = [.. words.SelectMany(w => w.Gaps.Index().Where(c => c.Item == '_').Select(c => TypeOf(w, w.Word[c.Index])))];
        var spelled = words.Select((word, w) =>
        {
            int[] gaps = [.. word.Gaps.Index().Where(c => c.Item == '_').Select(c => c.Index)];
            float[] places = [.. SideBySide(word.Word.Length, letter + 12)];
            return Group(word.Word, middle, 0, 0, 0,
            [
                Group("picture", 0, 315, 360, 360, new Springy(), Pic(word.Picture, 0, 0, 360)),
                .. word.Word.Select((c, i) => Array.IndexOf(gaps, i) is >= 0 and var gap
                    ? Gap($"gap {gap + 1}", letter, letter).At(places[i], 40).With(new Slot { acceptedItemType = TypeOf(word, c) }, Turn(4 * w + gap))
                    : Flat($"{c}", places[i], 40, letter, letter, "#FFE9A8").With(Text($"{c}", letter * .62f, 0, 0, letter, letter, weight: 800))),
                // In the order of the alphabet they don't tell the word.
                .. gaps.Index().OrderBy(g => word.Word[g.Item]).Zip(SideBySide(4, letter + 50), (gap, x) =>
                    Home(DragCard($"{word.Word[gap.Item]}", letter, letter).Add(new Item { itemType = TypeOf(word, word.Word[gap.Item]) }).Node, x, -215)),
            ]);
        });
        var all = new Node("words") { With = { new LineByLine { first = 1, each = 5 }, spelled.Select((word, w) => w == 0 ? word : Later(word)) } }.Fill();
        return part.OnTheSea(cargo, Later(all), opening.Who);

        // Letters that look alike are alike: the first gap that lacks one names them all.
        static Item.ItemType TypeOf((string Gaps, string Word, Sprite, string) word, char letter) =>
            (Item.ItemType)(1 + word.Gaps.Zip(word.Word).Where(c => c.First == '_').Select(c => c.Second).ToList().IndexOf(letter));

        static Node Turn(int answer) => Group("next", 0, 0, letter + 16, letter + 16,
            new Shape { Color = Color.Clear, Radius = 50, Border = 12, BorderColor = Color.Yellow, Touchable = false }, new NextGap { answer = answer });
    }

    /// <summary>A page for each word, which fills the stage while the word's line is told.</summary>
    public static Node OnceWhole(this Node ship, params Node[] pages)
    {
        ship.Add(new Node("pages")
        {
            With = { new LineByLine(), Enumerable.Range(0, 5 * pages.Length + 1).Select(section =>
            section == 0 ? AsOne() : Later(section % 5 == 0 ? pages[section / 5 - 1] : AsOne())) }
        }.Fill());
        return ship;
    }

    /// <summary>The sea with the ship, whose captain tells the first section, and what the child does beside it.</summary>
    public static Node OnTheSea(this FillLetterDragPart part, Sprite cargo, Node task, string captain)
    {
        part.m_ShipSound = "fx:splash";
        part.StatePane = [.. Enumerable.Range(0, Pictures).Select(hits => Pic($"sinking ship {hits} {cargo.Name}", hits == 0 ? X - 700 : X, Y, 560))];
        foreach (var ship in part.StatePane) ship.Hide();
        part.m_EndPanel = Lost(cargo, Pictures, part.ReplayQuiz, part.ReplayLesson);
        return On(Place.Sea, Scene(part, [Group("hello", 0, 0, 0, 0, Friend(captain, 250, Pose.Shout, 1.15f)), task, .. part.StatePane, part.m_EndPanel]));
    }

    /// <summary>The sign that says that the ship has sunk.</summary>
    public static Node Lost(Sprite cargo, int hits, Action again, Action lesson) => Later(Cover("lost", Color.Ink.Fade(.35f),
        Panel("sign", 0, 60, 1100, 640, Color.White, new PopUp(),
            Pic($"sinking ship {hits} {cargo.Name}", 0, 110, 360),
            Text("Glug, glug! Try again.", 70, 0, -130, 1000, weight: 800)),
        TextButton("again", "Once more", -230, -180, 400, 130, Color.Green, again),
        TextButton("lesson", "Whole lesson", 230, -180, 400, 130, Color.Blue, lesson)));
}
