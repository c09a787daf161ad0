/*
 * Shows eight lesson cells at a time and plays the film behind the one that is tapped. Initialize
 * picks the camp, turns on the first tab and asks for the films. A tab change or the arrival of
 * films leads to ReloadUI, which fetches the lesson infos and lets Fill join both lists by lesson
 * number. SelectLesson uses the same lookup, so a cell and its tap agree on the film. Answers that
 * come after the camp has changed are dropped.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's films for parents, one for each lesson, eight at a time.</summary>
public sealed class ParentClassSelectLessonScreen : IScreen
{
    const int GroupSize = 8;

    readonly CampSign sign = new();
    readonly Toggle lesson1To8Toggle = new(), lesson9To16Toggle = new(), lesson17To24Toggle = new();
    readonly LessonCellItem[] itemList = [.. Enumerable.Range(0, GroupSize).Select(_ => new LessonCellItem())];
    readonly KestovaVideoPlayer videoPlayer = new();
    List<LessonData> data = [];
    int nSelectedLessonGroup, nCampIndex;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        Node.Add(sign.Build(-595));
        AddTab(lesson1To8Toggle, "lesson1To8Toggle", 0);
        AddTab(lesson9To16Toggle, "lesson9To16Toggle", 1);
        AddTab(lesson17To24Toggle, "lesson17To24Toggle", 2);
        for (var i = 0; i < GroupSize; i++)
        {
            var number = i + 1;
            Node.Add(itemList[i].Build($"lesson {number}", (i % 4 - 1.5f) * 440, i < 4 ? 142 : -276, () => SelectLesson(number)));
        }
        Node.Add(videoPlayer.Build());
    }

    void AddTab(Toggle toggle, string name, int group)
    {
        // Group 1 gives the label "9 - 16" at x = 150; its neighbours stand 270 to either side.
        Node.Add(Ui.Tab(toggle, name, $"{GroupSize * group + 1} - {GroupSize * (group + 1)}", 150 + 270 * (group - 1), 440, 250, 104));
        toggle.Group = Node;
        toggle.Changed.Add(_ => OnSelectedToggle(toggle, group));
    }

    public override void Initialize()
    {
        nCampIndex = User.GetCampIndexForParentClass();
        sign.Show(nCampIndex);
        // Cleared without notice, so that turning on the first tab below counts as a change even
        // if it was on at the last visit. That change resets the group to 0 and fills the cells.
        foreach (var toggle in new[] { lesson1To8Toggle, lesson9To16Toggle, lesson17To24Toggle }) toggle.SetSilently(false);
        lesson1To8Toggle.IsOn = true;
        var camp = nCampIndex;
        User.GetVideosForParentClass(camp, (success, films) =>
        {
            // The answer may come late: after the screen is gone or hidden, or when another camp
            // is shown.
            if (Destroyed || !Node.Shown || camp != nCampIndex) return;
            if (success) data = films;
            ReloadUI();
        });
    }

    void OnSelectedToggle(Toggle toggle, int nIndex)
    {
        if (!toggle.IsOn) return;
        nSelectedLessonGroup = nIndex;
        ReloadUI();
    }

    void ReloadUI()
    {
        var camp = nCampIndex;
        User.GetLessonInfo(camp, lessons =>
        {
            if (!Destroyed && Node.Shown && camp == nCampIndex) Fill(lessons);
        });
    }

    void Fill(List<LessonInfo> lessons)
    {
        for (var i = 0; i < itemList.Length; i++)
        {
            // Counts from 0 within the camp, while lesson_id counts from 1: the third cell of the
            // second group has index 10 and shows lesson 11.
            var index = i + GroupSize * nSelectedLessonGroup;
            var item = FilmOf(index + 1);
            if (item is not null && lessons.ElementAtOrDefault(index) is { } info)
            {
                // Written into the film itself, so the title stays for later fills. A film with
                // its own title keeps it, but the picture is replaced by the lesson's.
                if (item.title == "") item.title = info.label;
                item.img = info.avatar_url;
            }
            // A lesson without a film passes null here, so the cell doesn't keep what the last
            // group showed.
            itemList[i].SetData(item, null);
        }
    }

    LessonData? FilmOf(int lesson) => data.Find(d => d.level_id == nCampIndex && d.lesson_id == lesson);

    /// <summary>Plays the film of a lesson of the shown eight, 1 to 8.</summary>
    public void SelectLesson(int nLesson)
    {
        if (FilmOf(nLesson + GroupSize * nSelectedLessonGroup) is not { } film) return;
        videoPlayer.Node.Show();
        videoPlayer.SetVideoURL(film.path);
    }

    protected override void OnHidden() => data = [];
}
