/*
 * Keeps children out of the parents' mode with a small reading test. Each time the view is shown
 * it draws three numbers, and the keys collect digits in answerList until there are as many as in
 * questionList. A right answer raises OnAuthenticationFinished and closes the view, while a wrong
 * one shakes the card and brings new numbers.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Lets only those through who can read: three numbers in formal Chinese writing are to be tapped as digits.</summary>
public sealed class ParentAuthView : Component
{
    readonly Label questionText = new("", 110) { Color = Color.Orange, Wrap = false };
    readonly List<int> questionList = [], answerList = [];
    readonly List<Node> dots = [];
    UserMode mode;

    // Lies over the keys once three are tapped.
    readonly Node inputDisableObj = Group("inputDisableObj", 0, -175, 640, 500, new Shape { Color = Color.Clear }, new Button());

    /// <summary>Tells that somebody passed, and which mode was wanted.</summary>
    public event Action<bool, UserMode>? OnAuthenticationFinished;

    public Node Build()
    {
        var panel = Cover("parentAuthView", Color.Ink.Fade(.55f), this, new Lessons.PopUp(),
            Panel("card", 0, 0, 860, 960, Color.White,
                Text("请家长来帮忙", 56, 0, 400, 700),
                Text("按顺序点出这三个数字", 36, 0, 335, 700, color: Color.SoftInk),
                Pill("question", 0, 220, 640, 150, Color.Mist, new Node("questionText") { Size = new(600, 140), With = { questionText } }),
                RoundButton("closeButton", "close", 360, 410, 90, Color.SoftInk, OnClose)));
        var card = panel["card"];
        for (var i = 0; i < 3; i++) dots.Add(card.Add(Pill("dot", (i - 1) * 60, 110, 28, 28, Color.Mist.Darker())));
        for (var n = 1; n <= 9; n++)
        {
            // Three keys to a row: 5 lands at x 0 and y -175, the middle of inputDisableObj, whose
            // 640 by 500 covers all nine keys.
            var key = TextButton($"number{n}Btn", $"{n}", (n - 1) % 3 * 210 - 210, -10 - (n - 1) / 3 * 165, 180, 140, Color.Blue);
            key.Get<Button>()!.Clicked.Add(OnNumberButton_Clicked, n);
            card.Add(key);
        }
        card.Add(inputDisableObj);
        panel.Hide();
        return panel;
    }

    /// <summary>
    /// To be called before the view is shown, or the event hands over the mode of the time before.
    /// </summary>
    public void SetMode(UserMode mode) => this.mode = mode;

    protected override void OnShown() => LoadQuestion();

    void LoadQuestion()
    {
        questionList.Clear();
        answerList.Clear();
        // The numbers are drawn independently, so one may come twice; the answer must then repeat
        // it too.
        for (var i = 0; i < 3; i++) questionList.Add(World.Random.Next(1, 9));
        questionText.Text = string.Join(' ', questionList.Select(n => MESSAGES.numbers[n]));
        ShowDots();
        inputDisableObj.Hide();
    }

    void ShowDots()
    {
        for (var i = 0; i < dots.Count; i++) dots[i].Get<Shape>()!.Color = i < answerList.Count ? Color.Green : Color.Mist.Darker();
    }

    public void OnNumberButton_Clicked(int n)
    {
        answerList.Add(n);
        ShowDots();
        if (answerList.Count < questionList.Count) return;
        // Blocks a fourth digit. After a wrong answer LoadQuestion lifts it at once, after a right
        // one only when the view is next shown.
        inputDisableObj.Show();
        if (CheckAuthenticate())
        {
            // Listeners run while the view is still open; it closes after them.
            OnAuthenticationFinished?.Invoke(true, mode);
            OnClose();
        }
        else
        {
            Node["card"].Shake(2, .4f);
            LoadQuestion();
        }
    }

    bool CheckAuthenticate() => answerList.SequenceEqual(questionList);

    public void OnClose() => Node.Hide();
}
