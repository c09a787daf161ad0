namespace Kestova.Camps;

/// <summary>
/// Each question is a picture on a screen, and a sentence with an empty place. The right card fills it, and then the whole sentence is read.
/// </summary>
public abstract class ScreenSlots : CardDragPart
{
    /// <summary>For each question what the screen shows.</summary>
    public Node[] screenTrans = [];

    /// <summary>Whatever else is on the screen is gone with the next question.</summary>
    public Node? screen;

    /// <summary>Said once, before the first question.</summary>
    public string? tutorStr;
    public Clip? tutorClip;

    /// <summary>Holds for each question the sentence with its answer; and "slot", with an empty place for each.</summary>
    public Node? slotObj, slotObj1;

    public override IEnumerable<string> Lacks()
    {
        if (screenTrans.Length < problems.Length) yield return "a picture in screenTrans for each question";
        if (slotObj is null || slotObj.Children.Count < problems.Length) yield return "an answer in slotObj for each question";
        if (slotObj1?.Child("slot") is null) yield return "slotObj1 with its \"slot\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps EndTutorial()
    {
        if (tutorStr is not null) yield return Narrate(tutorStr, tutorClip);
        Run(Init());
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        _audioSource.Stop();
        foreach (var shown in new[] { screen, slotObj, slotObj1 }) shown?.Children.ShowOnly(-1);
        slotObj1!["slot"].Show();
        slotObj1["slot"].Children.ShowOnly(questionNum);
        screenTrans.ShowOnly(questionNum);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        slotObj1!.Children.ShowOnly(-1);
        slotObj!.Children.ShowOnly(questionNum);
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

static class Screens
{
    const float Letters = 60, Place = 150, Line = -285;

    // Where the screen is, and how wide its picture.
    const float Aside = -210, Middle = 150, Wide = 1240;

    /// <summary>
    /// A large screen, or without a frame the whole stage, and below it sentences into which pictures are dragged. What stands in brackets is only read:
    /// <c>("Put on your [helmet].", "bike helmet", Page(…))</c>.
    /// </summary>
    public static Node Of(ScreenSlots part, string task, Color? frame,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(string Sentence, string Answer, Node Page)> shown)
    {
        part.dragMode = ITemDragDropMode.SlotItemShowAndReturn;
        (part.tutorStr, part.tutorClip) = (task, Spoken(task));
        part.problems =
        [
            .. shown.Select(s => Ask(
                s.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal),
                $"{s.Answer},sentence")),
        ];
        var gaps = shown.Select(s => Halves(s.Sentence)).ToArray();
        // The first one is there while the task is told.
        part.screenTrans =
        [
            .. shown.Select((s, i) => Group("shown", 0, 0, 0, 0, [frame is null ? Whole(s.Page) : Photo(s.Page, Aside, Middle, Wide), .. gaps[i].Texts])).Select((s, i) => i == 0 ? s : Later(s)),
        ];
        part.slotObj = Group("answers", 0, 0, 0, 0,
            shown.Select((s, i) => Later(Group("answer", gaps[i].X, Line, Place, Place, Big(cards.First(c => c.Name == s.Answer).Picture, 0, 0, Place - 8)))));
        part.slotObj1 = Group("empty", 0, 0, 0, 0, Group("slot", 0, 0, 0, 0, gaps.Select((g, i) => i == 0 ? Empty(g.X) : Later(Empty(g.X)))));
        // A card may fall anywhere into the sentence.
        PlacesFor(part,
            Group("sentence", 0, Line, 1780, Place + 16, new Shape { Color = "#FFFDF5", Radius = 44, Shadow = 10 }, Later("right", AsOne())));
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, 420, 218, c.Picture))];
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 690, 380 - i % 3 * 231))];
        return Scene(part,
            frame is { } color ? Panel("screen", Aside, Middle, Wide + 40, Wide * .5625f + 40, color) : Flat("ledge", 0, -370, 1960, 340, "#C98E5C", 0),
            part.slotItemList[0],
            part.slotObj1,
            Group("screens", 0, 0, 0, 0, part.screenTrans),
            part.slotObj,
            // Three at a time hang beside the screen.
            Group("cards", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3), .. homes]));
    }

    /// <summary>What the screen shows while each whole sentence is read.</summary>
    public static Node ComesTrue(this Node quiz, params IReadOnlyList<Node> pages)
    {
        foreach (var (answer, page) in quiz.Get<ScreenSlots>()!.slotObj!.Children.Zip(pages)) answer.Add(quiz.Child("ledge") is null ? Photo(page, Aside - answer.Position.X, Middle - Line, Wide) : Group("", -answer.Position.X, -Line, 0, 0, Whole(page)));
        return quiz;
    }

    // All that is above the sentence.
    static Node Whole(Node page) => Group("picture", 0, 170, World.Width, 740, new Mask(), page.Sized(1.06f).At(-57, -4));

    static Node Empty(float x) => Group("place", x, Line, Place - 14, Place - 14,
        new Shape { Color = "#FFE9A8", Radius = 36, Border = 7, BorderColor = Color.Yellow, Touchable = false });

    // The line is as long as its words and the place between them.
    static (Node[] Texts, float X) Halves(string sentence)
    {
        var (before, after) = (sentence[..sentence.IndexOf('[')].Trim(), sentence[(sentence.IndexOf(']') + 1)..].Trim());
        var (left, right) = (Width(before), Width(after));
        var start = -(left + Place + right) / 2;
        return (
            [
                Text(before, Letters, start + left / 2, Line, left + 20, weight: 800),
                Text(after, Letters, start + left + Place + right / 2, Line, right + 20, weight: 800),
            ],
            start + left + Place / 2);

        static float Width(string text) => text == "" ? 0 : new Label(text, Letters) { Weight = 800 }.Measure().X + 24;
    }
}
