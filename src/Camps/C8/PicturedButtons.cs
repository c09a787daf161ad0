namespace Kestova.Camps;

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
        var few = new AFewAtATime { things = answers, now = AFewAtATime.WithOthers(answers, asked.Select(a => a.Answer), apart: 3, atOnce: 4), from = -720, step = 480 };
        // Above them hangs what the lines are about.
        var seen = Group("QuizPanel", 0, 365, 0, 0, asked.Select(a => Later(Panel("picture", 0, 0, 290, 270, Color.White,
            new Springy(),
            Pic(a.Seen, 0, 0, 230),
            Later("right", Group("", 0, 0, 314, 294,
                new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false }))))));
        return WithCounter(On(place, Scene(part, seen, AsOne(few), Group("ButtonPanel", 0, 0, 0, 0, answers), HappensNow(answers, happens))), part, grows);
    }
}
