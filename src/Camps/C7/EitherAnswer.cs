namespace Kestova.Camps;

/// <summary>Yes or no, and both are right: the question's picture shows what comes of it.</summary>
public class EitherAnswer : LookThenTap
{
    /// <summary>The pictures have something to show for each answer, in their children "yes" and "no".</summary>
    public bool hasYesNoAnimationInQuizItem = true;

    const float Rests = .5f, RestsAfterNo = .6f;

    protected override bool CheckMultiAnswer(int itemIdx) => itemIdx == 0;

    protected override Steps ClickRightItem(int itemIdx) => Take(itemIdx, true, Rests);

    protected override Steps ClickWrongItem(int itemIdx) => Take(itemIdx, false, RestsAfterNo);

    Steps Take(int itemIdx, bool isYes, float rest)
    {
        Open(false);
        btnsList[itemIdx].Child("right")?.Show();
        return Outcome(isYes, rest);
    }

    /// <summary>Shows and says what the answer leads to, and goes on.</summary>
    protected Steps Outcome(bool isYes, float rest)
    {
        var (mine, question) = (Round, Current!);
        if (hasYesNoAnimationInQuizItem) QuizItem?.Child(isYes ? "yes" : "no")?.Show();
        var (line, clip) = isYes ? (question._extraQuestion, question._extraAudio) : (question._wrongDescription, question._wrongAudio);
        if (clip is not null) yield return Narrate(line ?? "", clip);
        yield return rest;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Something is asked or offered; yes and no each lead to a little scene of their own.</summary>
public sealed record Offer(string Line, Node Now, string Yes, Node[] Then, string No, Node[] Else)
{
    internal Question Asked
    {
        get
        {
            var question = Ask(Line, "yes", No);
            return question.Reply(Yes);
        }
    }

    internal Node Picture() => Group("offer", 0, 0, 0, 0, Now, Outcome("yes", Then), Outcome("no", Else));

    Node Outcome(string answer, Node[] scene) => Later(answer, AsOne([new Follows { before = Now }, .. scene]));

    /// <summary>The scene: the offers take turns above the two buttons, and the present host leads through them.</summary>
    public static Node Choose(EitherAnswer part, Place place, string yes, string no, params IReadOnlyList<Offer> offers) => Choose(part, place, [Host()], yes, no, offers);

    /// <summary>The same with pictures that fill the stage.</summary>
    public static Node ChooseOnPages(EitherAnswer part, Place place, string yes, string no, params IReadOnlyList<Offer> offers) => Choose(part, place, [], yes, no, offers);

    static Node Choose(EitherAnswer part, Place place, Node[] beside, string yes, string no, IReadOnlyList<Offer> offers)
    {
        part.quizItemsList = [.. offers.Select((offer, i) => i == 0 ? offer.Picture() : Later(offer.Picture()))];
        // They lie beside the host, or at the edge of a page.
        Node[] buttons = beside.Length == 0
            ? [Button("yes", yes, 740, Color.Green, -40, 360), Button("no", no, 740, Color.Orange, -220, 360)]
            : [Button("yes", yes, -160, Color.Green), Button("no", no, 460, Color.Orange)];
        // What happens on a page needs all of it.
        if (beside.Length == 0)
            foreach (var happens in part.quizItemsList.SelectMany(offer => new[] { offer["yes"], offer["no"] }))
                foreach (var button in buttons) happens.Add(new Instead { of = button });
        return LookFirst.ThenTap(part, place, [], beside, buttons, [.. offers.Select(o => o.Asked)]);
    }

    static Node Button(string name, string text, float x, Color color, float y = -268, float width = 560) =>
        TextButton(name, text, x, y, width, 136, color).With(RightMark(width, 136));
}
