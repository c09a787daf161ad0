/*
 * Lists the lessons of the chosen camp and opens the one that is tapped. Initialize clears the
 * list and calls LoadLessonData, in which each subclass asks User for its kind and hands over the
 * callback made by Show. That callback checks the camp and passes the lessons to LoadContent,
 * which builds a cell for each. The picture list keeps two sets of lessons and switches between
 * them without asking again.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's practice lessons of one kind, and how much the child has practised.</summary>
public abstract class OralLessonScreen : IScreen
{
    const float Width = 1310, Height = 880;

    readonly CampSign sign = new();
    /// <summary>
    /// Four cells fit in a row: 4 * 308 + 3 * 24 = 1304 of 1310. The height starts at 0 and grows
    /// with the rows through FitHeight.
    /// </summary>
    readonly ScrollView scroll = new() { Content = new("content") { Size = new(Width, 0), With = { new Grid { Cell = new(308, 350), Spacing = new(24, 26), Padding = new(0, 14), FitHeight = true } } } };

    int shownCamp;
    Vector2 place;

    protected readonly OralHistoryView historyView = new();

    /// <summary>Is the picture of a lesson marked by how often it was read?</summary>
    protected virtual OralLessonCellItem NewCell() => new OralFlashLessonCellItem();

    /// <summary>
    /// The id of the screen that a tapped lesson opens; it must be one of those in
    /// OralLessonMainScreen.Build.
    /// </summary>
    protected virtual string Learning => "oral_flash_learning";

    Node contentTrans => scroll.Content!;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        Node.Add(sign.Build(-595));
        Node.Add(Group("lessons", -250, -80, Width, Height, new Shape { Color = Color.Clear }, new Mask { Radius = 40 }, scroll, contentTrans));
        Node.Add(historyView.Build(690, -80));
    }

    public override void Initialize()
    {
        var camp = User.GetOralCampIndex();
        // Whoever comes back from a lesson finds the list where it was.
        (place, shownCamp) = (camp == shownCamp ? scroll.Position : Vector2.One, camp);
        sign.Show(camp);
        historyView.UpdateUI();
        ClearContent();
        LoadLessonData();
    }

    protected abstract void LoadLessonData();

    // An answer for a camp that was left meanwhile comes too late.
    protected Action<bool, List<OralBaseLessonData>> Show(int camp) => (success, lessons) =>
    {
        // The camp was fixed when the request was made and is compared with the one chosen now. A
        // failed answer leaves the list empty but still refreshes the history.
        if (Destroyed || camp != User.GetOralCampIndex()) return;
        if (success) LoadContent(lessons, place);
        historyView.UpdateUI();
    };

    protected void LoadContent(List<OralBaseLessonData> lessons, Vector2 place)
    {
        // Needed although Initialize clears too, because a change of tab comes straight here with
        // the other cells still standing.
        ClearContent();
        foreach (var lesson in lessons)
        {
            var cell = NewCell();
            contentTrans.Add(cell.Build());
            cell.SetData(lesson, chosen =>
            {
                // Must come before NextScreen, as the learning screen asks User for the selected
                // lesson when it starts.
                User.OnSelectOralLessonData(chosen);
                NextScreen(Learning);
            });
        }
        Run(Scroll());

        // Only then is the list as long as its lessons.
        Steps Scroll()
        {
            yield return Wait.FrameEnd;
            scroll.Position = place;
        }
    }

    void ClearContent() => contentTrans.DestroyChildren();
}

public sealed class FlashOralLessonScreen : OralLessonScreen
{
    protected override void LoadLessonData() => User.GetFlashOralLessons(Show(User.GetOralCampIndex()));
}

public sealed class ExtendOralLessonScreen : OralLessonScreen
{
    protected override void LoadLessonData() => User.GetExtendOralLessons(Show(User.GetOralCampIndex()));
}

/// <summary>Sentences of the lessons on one tab, small conversations on the other.</summary>
public sealed class PictureOralLessonScreen : OralLessonScreen
{
    readonly Toggle basicToggle = new(), situationToggle = new();
    List<OralBaseLessonData> basicList = [], situationalList = [];
    /// <summary>
    /// Outlives Initialize, so a child coming back from a lesson finds the same tab.
    /// </summary>
    bool isBasicSelected = true;

    protected override OralLessonCellItem NewCell() => new OralPictureLessonCellItem();

    protected override string Learning => "oral_picture_learning";

    protected override void OnCreated()
    {
        base.OnCreated();
        AddTab(basicToggle, "basicToggle", "课文句子", "📚", -190, true);
        AddTab(situationToggle, "situationToggle", "情景对话", "🗣️", 210, false);
        // Marks the tab without raising Changed, which would call ShowChosen before there are
        // lessons.
        basicToggle.SetSilently(true);
    }

    void AddTab(Toggle toggle, string name, string text, Sprite picture, float x, bool isBasic)
    {
        Node.Add(Ui.Tab(toggle, name, text, x, 440, 380, 104, picture));
        toggle.Group = Node;
        toggle.Changed.Add(on =>
        {
            if (!on) return;
            isBasicSelected = isBasic;
            ShowChosen();
        });
    }

    protected override void LoadLessonData()
    {
        // Made before the request so that it holds the camp asked for. Made inside the answer, it
        // would compare the current camp with itself.
        var show = Show(User.GetOralCampIndex());
        User.GetPictureOralLessons((success, basic, situational) =>
        {
            if (success) (basicList, situationalList) = (basic, situational);
            // The tab is read when the answer comes, so a change made while waiting counts.
            show(success, isBasicSelected ? basicList : situationalList);
        });
    }

    /// <summary>
    /// The other tab is another list, so the kept position doesn't apply.
    /// </summary>
    void ShowChosen() => LoadContent(isBasicSelected ? basicList : situationalList, Vector2.One);
}
