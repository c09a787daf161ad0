using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Things to listen to: the stories of a camp's lessons, and small books.</summary>
public sealed class AudioLessonScreen : Component
{
    readonly Toggle lessonToggle = new(), razToggle = new();
    readonly KestovaAudioPlayer player = new();
    readonly LongList<AudioLessonData> list;
    readonly CampPage camps;
    Node partListObj = null!;
    List<AudioLessonData> lessonList = [], razList = [], shown = [];

    AudioLessonScreen()
    {
        list = new(146, () => new AudioLessonCellItem { Chosen = Choose });
        camps = new(SelectCamp);
    }

    public static Node Build() => Scenery.Behind(new Node { With = { new AudioLessonScreen() } }.Fill());

    protected override void OnCreated()
    {
        Node.Add(camps.Build("🎧", "听力", UserController.Instance.LoadAppScene));
        Node.Add(partListObj = new Node("partListObj")
        {
            With =
            {
                Ui.BackButton(BackToCampPage),
                Ui.Tab(lessonToggle, "lessonToggle", "课文故事", -170, 440, 320, 104, "📖"),
                Ui.Tab(razToggle, "razToggle", "小故事", 170, 440, 320, 104, "📚"),
                Panel("list", 0, -75, 1500, 860, Color.White, list.Build("parts", 0, 0, 1420, 800, "🎧", "这一营还没有可以听的内容")),
            },
        }.Fill());
        partListObj.Hide();
        foreach (var toggle in new[] { lessonToggle, razToggle }) toggle.Group = partListObj;
        lessonToggle.Changed.Add(isOn => { if (isOn) LoadPartList(lessonList); });
        razToggle.Changed.Add(isOn => { if (isOn) LoadPartList(razList); });
        Node.Add(player.Build());
    }

    public void SelectCamp(int nLevel) => UserController.Instance.GetAudioLessons(nLevel, (success, lectures, books) =>
    {
        if (Destroyed || !success) return;
        (lessonList, razList) = (lectures, books);
        camps.Node.Hide();
        partListObj.Show();
        foreach (var toggle in new[] { lessonToggle, razToggle }) toggle.SetSilently(false);
        lessonToggle.IsOn = true;
    });

    void LoadPartList(List<AudioLessonData> items) => list.Fill(shown = items);

    void Choose(AudioLessonData item)
    {
        player.Node.Show();
        player.SetLessonData(shown, item);
    }

    void BackToCampPage()
    {
        partListObj.Hide();
        camps.Node.Show();
    }
}

/// <summary>Twelve camps to choose from, with the way back home.</summary>
sealed class CampPage(Action<int> select) : Component
{
    readonly CampSelectionCellItem[] cells = [.. Enumerable.Range(0, 12).Select(_ => new CampSelectionCellItem())];

    public Node Build(Sprite picture, string title, Action back) => new Node("camps page")
    {
        With =
        {
            this,
            Ui.BackButton(back, "backButton"),
            Pill("title", 0, 440, 460, 124, Color.White, Pic(picture, -120, 0, 90), Text(title, 60, 50, 0, 280)),
            CampSelectionCellItem.Grid(cells, 0, -60, select),
        },
    }.Fill();

    protected override void OnShown()
    {
        foreach (var status in UserController.Instance.GetLevelStatus())
            if (status.Id >= 1 && status.Id <= cells.Length) cells[status.Id - 1].SetData(status);
    }
}

/// <summary>Something to listen to: a tap plays it.</summary>
public sealed class AudioLessonCellItem : ListCell<AudioLessonData>
{
    readonly Label titleText = new("", 44) { Align = Align.Left, Wrap = false, MinSize = 26, Touchable = false };
    readonly Picture picture = new() { Touchable = false };
    AudioLessonData? data;

    public Action<AudioLessonData>? Chosen;

    public override Node Build(float width, float height)
    {
        var button = new Button();
        button.Clicked.Add(() => { if (data is not null) Chosen?.Invoke(data); });
        return Pill("row", 0, 0, width, height, Color.Mist, this, button,
            new Node("picture") { Position = new(-width / 2 + 90, 0), Size = new(96, 96), With = { picture } },
            new Node("titleText") { Position = new(0, 0), Size = new(width - 340, 80), With = { titleText } },
            Pill("play", width / 2 - 76, 0, 88, 88, Color.Orange, new Node("icon") { Size = new(50, 50), With = { new Icon("next") { Touchable = false } } }));
    }

    public override void SetData(AudioLessonData data)
    {
        this.data = data;
        titleText.Text = RichText.Escape(data.title);
        picture.Sprite = "🎧";
        DownloadManager.instance.AddQueue(data.img, (_, sprite) =>
        {
            if (!Destroyed && this.data == data && sprite is not null) picture.Sprite = sprite;
        });
    }
}
