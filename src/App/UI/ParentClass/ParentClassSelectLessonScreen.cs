using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's films for parents, one for each lesson, eight at a time.</summary>
public sealed class ParentClassSelectLessonScreen : IScreen
{
    readonly LessonGroups groups = new();
    readonly KestovaVideoPlayer videoPlayer = new();
    List<LessonData> data = [];
    int nCampIndex;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        groups.Build(Node, 150, ReloadUI, SelectLesson);
        Node.Add(videoPlayer.Build());
    }

    public override void Initialize()
    {
        nCampIndex = User.GetCampIndexForParentClass();
        groups.Open(nCampIndex);
        var camp = nCampIndex;
        User.GetVideosForParentClass(camp, (success, films) =>
        {
            if (Destroyed || !Node.Shown || camp != nCampIndex) return;
            if (success) data = films;
            ReloadUI();
        });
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
        for (var i = 0; i < groups.Cards.Length; i++)
        {
            var lesson = groups.First + i;
            var item = FilmOf(lesson);
            if (item is not null && lessons.ElementAtOrDefault(lesson - 1) is { } info)
            {
                if (item.title == "") item.title = info.label;
                item.img = info.avatar_url;
            }
            groups.Cards[i].SetData(item, null);
        }
    }

    LessonData? FilmOf(int lesson) => data.Find(d => d.level_id == nCampIndex && d.lesson_id == lesson);

    /// <summary>Plays the film of a lesson of the shown eight, 1 to 8.</summary>
    public void SelectLesson(int nLesson)
    {
        if (FilmOf(groups.First + nLesson - 1) is not { } film) return;
        videoPlayer.Node.Show();
        videoPlayer.SetVideoURL(film.path);
    }

    protected override void OnHidden() => data = [];
}
