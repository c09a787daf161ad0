/*
 * Offers parents two tabs: a grid of camps and a list of questions with answers that unfold.
 * OnCreated builds both pages and connects the tabs, then LoadUI fills them and opens the camps.
 * Choosing a camp is handed on to User. Each question keeps its own open state and asks the column
 * around it to arrange itself again when its height changes.
 */
using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>For parents: what their child learns in each camp, and answers to what they ask most.</summary>
public sealed class ParentClassMainScreen : IScreen
{
    readonly Toggle campToggle = new(), qaToggle = new();
    /// <summary>
    /// Twelve fixed places: index 0 is the camp with Id 1, index 11 the one with Id 12.
    /// </summary>
    readonly CampSelectionCellItem[] campItems = [.. Enumerable.Range(0, 12).Select(_ => new CampSelectionCellItem())];
    readonly ScrollView scroll = new();
    readonly Node qaContent = Ui.Scrolled(QACellItem.Width, new Column { FitHeight = true, Spacing = new(0, 20) });
    Node CampPageObj = null!, QAPageObj = null!;

    public static Node Build() => Scenery.Behind(ScreenManager.Scene(new ParentClassMainScreen { id = "main" }, new ParentClassSelectLessonScreen { id = "select_lesson" }));

    protected override void OnCreated()
    {
        scroll.Content = qaContent;
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
        Node.Add(Ui.Tab(campToggle, "campToggle", "陪孩子学", -190, 440, 350, 112, "🎓"));
        Node.Add(Ui.Tab(qaToggle, "qaToggle", "常见问题", 190, 440, 350, 112, "💬"));
        CampPageObj = Node.Add(Group("CampPageObj", 0, 0, 1700, 800,
            Kit.Friend("mum", -860, Pose.Point, .5f, -470), Kit.Friend("mei", 860, Pose.Wave, .54f, -470),
            CampSelectionCellItem.Grid(campItems, 0, 10, OnSelectCamp),
            Pill("hint", 0, -400, 1240, 104, Color.White, Text("每一课一个短片：孩子学什么，在家怎么玩", 48, 0, 0, 1180))));
        QAPageObj = Node.Add(Panel("QAPageObj", 0, -75, 1560, 860, Color.White,
            Group("questions", 0, 0, QACellItem.Width, 800, new Shape { Color = Color.Clear }, new Mask { Radius = 30 }, scroll, qaContent)));
        // The shared group makes the two toggles exclude each other.
        campToggle.Group = qaToggle.Group = Node;
        campToggle.Changed.Add(OnSelectedCampToggle, campToggle);
        qaToggle.Changed.Add(OnSelectedQAToggle, qaToggle);
    }

    public override void Initialize() => LoadUI();

    void LoadUI()
    {
        // Both go off without telling, so that turning the camp tab on at the end is a real change
        // and opens its page, even if it was on before.
        campToggle.SetSilently(false);
        qaToggle.SetSilently(false);
        var levels = User.GetLevelStatus();
        // Matched by Id, so the order of the list doesn't matter. A camp without a status keeps
        // what its item shows.
        for (var i = 0; i < campItems.Length; i++)
            if (levels.Find(l => l.Id == i + 1) is { } status) campItems[i].SetData(status);
        // Without this a second call would add the same questions again.
        qaContent.DestroyChildren();
        foreach (var question in User.GetQAQuestions())
        {
            var cell = new QACellItem();
            // Build comes before SetData, which needs the nodes that Build makes.
            qaContent.Add(cell.Build());
            cell.SetData(question);
        }
        scroll.ToTop();
        campToggle.IsOn = true;
    }

    void OnSelectedCampToggle(Toggle toggle) => Open(toggle, CampPageObj);

    void OnSelectedQAToggle(Toggle toggle) => Open(toggle, QAPageObj);

    void Open(Toggle toggle, Node page)
    {
        // The toggle that goes off also calls this, and must not bring its own page back.
        if (toggle.IsOn) (CampPageObj.Active, QAPageObj.Active) = (page == CampPageObj, page == QAPageObj);
    }

    public void OnSelectCamp(int nCamp) => User.OnSelectCampForParentClass(nCamp);

    static void BackButtonClicked() => User.LoadAppScene();
}

/// <summary>A question. Its answer unfolds below it.</summary>
public sealed class QACellItem : Component
{
    public const float Width = 1480;
    /// <summary>
    /// The height of a folded question, and the text size of its answer.
    /// </summary>
    const float Closed = 124, Line = 44;

    readonly Label numberLabel = new("", 46) { Weight = 800, Color = Color.White, Touchable = false };
    readonly Label questionLabel = new("", 46) { Align = Align.Left, Wrap = false, MinSize = 30, Touchable = false };
    readonly Label answerLabel = new("", Line) { Align = Align.Left, Color = Color.SoftInk, Touchable = false };
    Node head = null!, arrowObj = null!, answer = null!;
    bool bOpen;

    public Node Build()
    {
        var arrowButton = new Button();
        arrowButton.Clicked.Add(OnArrowButtonClicked);
        arrowObj = Pill("arrowObj", Width / 2 - 74, 0, 84, 84, Color.Orange, new Node("icon") { Size = new(46, 46), Angle = -90, With = { new Icon("next") { Touchable = false } } });
        // The button spans the whole head, not just the arrow. The labels and the icon aren't
        // touchable, so a tap on them reaches it.
        head = Group("arrowButton", 0, 0, Width, Closed, new Shape { Color = Color.Clear }, arrowButton,
            Pill("numberLabel", -Width / 2 + 86, 0, 116, 76, Color.Blue, new Node("text") { Size = new(110, 70), With = { numberLabel } }),
            new Node("questionLabel") { Position = new(10, 0), Size = new(Width - 320, 90), With = { questionLabel } },
            arrowObj);
        answer = new Node("answerLabel") { Size = new(Width - 330, 0), With = { answerLabel } };
        return Group("question", 0, 0, Width, Closed, this, new Shape { Color = Color.Mist, Radius = 44 }, head, answer);
    }

    public void SetData(QAQuestion data)
    {
        (numberLabel.Text, questionLabel.Text, answerLabel.Text) = ($"Q{data.number}", RichText.Escape(data.question), RichText.Escape(data.answer));
        // New data always starts folded, whatever the cell showed before.
        bOpen = false;
        UpdateUI();
    }

    void UpdateUI()
    {
        answer.Active = bOpen;
        // An answer that measures 106 needs 146 of room: the cell grows from 124 to 270, and the
        // answer's node is 116 high. Folded, the room is 0.
        var room = bOpen ? answerLabel.Measure(answer.Width).Y + 40 : 0;
        Node.Size = new(Width, Closed + room);
        // Positions count from the cell's centre, and growing moves its upper edge up by half the
        // room. The head moves by the same half and so stays at the top.
        head.Position = new(0, room / 2);
        (answer.Size, answer.Position) = (answer.Size with { Y = room - 30 }, new(5, -Closed / 2 + 14));
        arrowObj.TurnTo(bOpen ? 180 : 0, .3f);
        // What lies below makes room at once.
        Node.Parent?.Get<Column>()?.Arrange();
    }

    void OnArrowButtonClicked()
    {
        // Other questions aren't touched, so several can be open at once.
        bOpen = !bOpen;
        UpdateUI();
    }
}
