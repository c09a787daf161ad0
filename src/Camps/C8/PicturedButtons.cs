namespace Kestova.Camps;

/// <summary>Of many answers only three are there, each time others.</summary>
public sealed class ThreeForEachQuestion : Component
{
    public Node[] Buttons = [];

    /// <summary>Where the three are; otherwise they lie side by side.</summary>
    public Vector2[] Places = [];

    int asked = -1;

    protected override void OnFrame()
    {
        if (Node.Above<SelectQuizPart>() is not { questionNum: >= 0 and var number } quiz || number == asked || number >= quiz.bigProblems.Length) return;
        asked = number;
        var right = Array.FindIndex(Buttons, button => button.Name == quiz.bigProblems[number]._answer);
        foreach (var button in Buttons) button.Hide();
        for (var i = 0; i < 3; i++)
        {
            var button = Buttons[(right + i * 3) % Buttons.Length];
            var place = (i + number) % 3;
            button.Position = Places.Length > 0 ? Places[place] : new((place - 1) * 500 - 75, button.Position.Y);
            button.Show();
        }
    }
}

static class PicturedButtons
{
    /// <summary>
    /// A closing quiz whose questions have several lines, a picture each, and perhaps a reply:
    /// <c>(["It was eleven fifty-nine.", "Then what rang?"], "bell", "clock 11:59", "")</c>.
    /// </summary>
    /// <param name="happens">For each question a page that fills the stage while its answer is praised.</param>
    public static Node Closing(SelectQuizPart part, Place place, Grows grows,
        IReadOnlyList<(string Name, Sprite Picture)> buttons, IReadOnlyList<Node> happens,
        params IReadOnlyList<(string[] Lines, string Answer, Sprite Seen, string Reply)> asked)
    {
        const float size = 460;
        Node[] answers = [.. buttons.Select((button, i) => Panel(button.Name, 0, -70, size, size, Color.White,
            RightMark(size, size),
            Pic(button.Picture, 0, 0, size * .84f),
            WrongSign(size * .6f)).Calls(part.OnButtonClick))];
        part.bigProblems =
        [
            .. asked.Select(a => new BigQuestion
            {
                _questionText = a.Lines,
                _questionAudio = Spoken(a.Lines),
                _answer = a.Answer,
                _replayText = a.Reply == "" ? [] : [a.Reply],
                _replayAudio = a.Reply == "" ? [] : [Spoken(a.Reply)],
            }),
        ];
        // Above them hangs what the lines are about.
        var seen = Group("QuizPanel", 0, 365, 0, 0, asked.Select(a => Later(Panel("picture", 0, 0, 290, 270, Color.White,
            new Springy(),
            Pic(a.Seen, 0, 0, 230),
            Later("right", Group("", 0, 0, 314, 294,
                new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false }))))));
        return WithCounter(On(place, Scene(part, seen, AsOne(new ThreeForEachQuestion { Buttons = answers }), Group("ButtonPanel", 0, 0, 0, 0, answers), HappensNow(answers, happens))), part, grows);
    }
}
