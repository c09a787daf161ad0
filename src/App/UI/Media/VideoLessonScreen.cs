/*
 * Shows a page of camps, then the films of the chosen camp, and plays the chosen film. The camp
 * page and the film list take turns: SelectCamp asks UserController for the films and swaps to the
 * list once they have come, and the back button swaps back. The list's rows hold up to four films
 * and call Watch, which shows the player and gives it the film's path.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Films to watch: the stories of a camp's lessons.</summary>
public sealed class VideoLessonScreen : Component
{
    readonly KestovaVideoLesson player = new();
    readonly LongList<LessonData[]> list;
    readonly CampPage camps;
    readonly CampSign sign = new();
    Node partListObj = null!;

    VideoLessonScreen()
    {
        list = new(430, () => new LessonRow(Watch));
        camps = new(SelectCamp);
    }

    public static Node Build() => Scenery.Behind(new Node { With = { new VideoLessonScreen() } }.Fill());

    protected override void OnCreated()
    {
        Node.Add(camps.Build("🎬", "视频", UserController.Instance.LoadAppScene));
        Node.Add(partListObj = new Node("partListObj")
        {
            With =
            {
                Ui.BackButton(BackToCampPage),
                sign.Build(0),
                // It reaches to the lower edge, so that a card that is cut there shows that more follow.
                list.Build("parts", 0, -85, 1740, 910, "🎬", "这一营还没有可以看的内容"),
            },
        }.Fill());
        partListObj.Hide();
        Node.Add(player.Build());
    }

    public void SelectCamp(int nLevel) => UserController.Instance.GetVideoLessons(nLevel, (success, films) =>
    {
        // The answer comes through a callback, when the screen may be gone. After a failure the
        // camp page stays as it is.
        if (Destroyed || !success) return;
        camps.Node.Hide();
        partListObj.Show();
        sign.Show(nLevel);
        // Ten films become three rows, of 4, 4 and 2.
        list.Fill([.. films.Chunk(LessonRow.PerRow)]);
    });

    void Watch(LessonData film)
    {
        player.Node.Show();
        player.SetVideoURL(film.path);
    }

    void BackToCampPage()
    {
        partListObj.Hide();
        camps.Node.Show();
    }

    /// <summary>Some lessons side by side.</summary>
    sealed class LessonRow(Action<LessonData> choose) : ListCell<LessonData[]>
    {
        public const int PerRow = 4;

        readonly LessonCellItem[] cells = [.. Enumerable.Range(0, PerRow).Select(_ => new LessonCellItem())];

        /// <summary>
        /// The factor i - 1.5 centres the four cells in the row, at -645, -215, 215 and 645.
        /// </summary>
        public override Node Build(float width, float height) =>
            Group("row", 0, 0, width, height, [this, .. cells.Select((cell, i) => cell.Build($"film {i + 1}", (i - (PerRow - 1) / 2f) * 430, -10))]);

        public override void SetData(LessonData[] data)
        {
            for (var i = 0; i < PerRow; i++)
            {
                // Set both ways, so that a row that showed two films can show four later.
                cells[i].Node.Active = i < data.Length;
                cells[i].SetData(data.ElementAtOrDefault(i), choose);
            }
        }
    }
}
