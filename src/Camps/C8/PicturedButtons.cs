namespace Kestova.Camps;

static class PicturedButtons
{
    /// <summary>
    /// A closing quiz whose questions have several lines, a picture each, and perhaps a reply:
    /// <c>(["It was eleven fifty-nine.", "Then what rang?"], "bell", "clock 11:59", "")</c>.
    /// </summary>
    /// <param name="happens">For each question a page that fills the stage while its answer is praised.</param>
    public static Node Closing(SelectQuizPart part, Place place, Staging at, Grows grows,
        IReadOnlyList<(string Name, Sprite Picture)> buttons, IReadOnlyList<Node> happens,
        params IReadOnlyList<(string[] Lines, string Answer, Sprite Seen, string Reply)> asked)
    {
        var answers = StageFor(buttons, at);
        foreach (var (card, button) in answers.Cards.Zip(buttons))
        {
            card["face"].ShowFace(button.Picture, button.Name);
            Named(button.Name, card).Calls(part.OnButtonClick);
        }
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
        // Above whatever grows there.
        var seen = Group("QuizPanel", -715, 305, 0, 0, asked.Select(a => Later(Panel("picture", 0, 0, 250, 210, Color.White,
            new Springy(),
            Pic(a.Seen, 0, 0, 180),
            Later("right", Group("", 0, 0, 274, 234,
                new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false }))))));
        return WithCounter(On(place, Scene(part, answers.Scenery, Host(), seen, Group("ButtonPanel", 0, 0, 0, 0, answers.Cards), HappensNow(answers.Cards, happens))), part, grows);
    }
}
