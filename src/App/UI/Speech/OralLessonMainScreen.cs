/*
 * Lets the child choose a kind of practice by tab and then a camp. Each tab's toggle calls Select,
 * which keeps the kind in classType and fills the preview. A tap on a camp goes to OnSelectCamp,
 * which stores the camp with User and opens the lesson list for that kind. Build puts this screen,
 * the lists and the learning screens into one scene, where they find each other by id.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The way into speaking practice: three kinds of it, each for twelve camps.</summary>
public sealed class OralLessonMainScreen : IScreen
{
    public enum OralClass { Flash, Picture, Extend }

    readonly Toggle flashToggle = new(), pictureToggle = new(), extendToggle = new();
    readonly Picture[] previewImages = [new(), new(), new()];
    /// <summary>
    /// Each kind needs at least as many sprites as there are previewImages, because Select goes by
    /// index.
    /// </summary>
    readonly Sprite[] flashSprites = ["🍎", "🐘", "🚲"], pictureSprites = ["👋", "🛝", "🎂"], extendSprites = ["📖", "🏰", "🔭"];
    readonly Label about = new("", 44) { Align = Align.Left };
    readonly CampSelectionCellItem[] campItems = [.. Enumerable.Range(0, 12).Select(_ => new CampSelectionCellItem())];

    public OralClass classType { get; private set; }

    /// <summary>
    /// The ids must match the names given to NextScreen. Stories have a list of their own but no
    /// learning screen: their lessons open oral_flash_learning.
    /// </summary>
    public static Node Build() => Scenery.Behind(ScreenManager.Scene(
        new OralLessonMainScreen { id = "main" },
        new FlashOralLessonScreen { id = "oral_flash_lesson" }, new PictureOralLessonScreen { id = "oral_picture_lesson" }, new ExtendOralLessonScreen { id = "oral_extend_lesson" },
        new FlashOralLearningScreen { id = "oral_flash_learning" }, new PictureOralLearningScreen { id = "oral_picture_learning" }));

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
        AddTab(flashToggle, "flashToggle", "单词", "🍎", -480, OnSelectedFlashToggle);
        AddTab(pictureToggle, "pictureToggle", "句子", "💬", 30, OnSelectedPictureToggle);
        AddTab(extendToggle, "extendToggle", "故事", "📖", 540, OnSelectedExtendToggle);
        Node.Add(Panel("previews", 0, 244, 1420, 200, Color.White, previewImages.Select((image, i) =>
            (IPiece)new Node($"preview {i}") { Position = new(-590 + 180 * i, 0), Size = new(150, 150), With = { image } }).Append(Group("about", 290, 0, 780, 150, about))));
        Node.Add(CampSelectionCellItem.Grid(campItems, 0, -170, OnSelectCamp));
        // Comes last because it sets off Select through Changed, which needs the handlers and
        // fills the preview for the first time.
        flashToggle.IsOn = true;
    }

    void AddTab(Toggle toggle, string name, string text, Sprite picture, float x, Action<Toggle> selected)
    {
        Node.Add(Ui.Tab(toggle, name, text, x, 440, 470, 116, picture));
        toggle.Group = Node;
        toggle.Changed.Add(_ => selected(toggle));
    }

    public override void Initialize()
    {
        var levels = User.GetLevelStatus();
        // Level ids count from 1 and cells from 0, so cell 0 takes level 1 and cell 11 level 12. A
        // cell without a matching level is left as it is.
        for (var i = 0; i < campItems.Length; i++)
            if (levels.Find(l => l.Id == i + 1) is { } status) campItems[i].SetData(status);
    }

    public void OnSelectedFlashToggle(Toggle toggle) => Select(toggle, OralClass.Flash, flashSprites, "看图片，听一听，再大声说出单词。");
    public void OnSelectedPictureToggle(Toggle toggle) => Select(toggle, OralClass.Picture, pictureSprites, "跟着朋友们说一句完整的话。");
    public void OnSelectedExtendToggle(Toggle toggle) => Select(toggle, OralClass.Extend, extendSprites, "一句一句，讲一个小故事。");

    void Select(Toggle toggle, OralClass kind, Sprite[] sprites, string words)
    {
        // Changed also tells of the tab that goes off; without this test it could overwrite the
        // choice of the one that comes on.
        if (!toggle.IsOn) return;
        (classType, about.Text) = (kind, words);
        for (var i = 0; i < previewImages.Length; i++) previewImages[i].Sprite = sprites[i];
    }

    public void OnSelectCamp(int nCamp)
    {
        // Stored before the change of screen, since the list asks User for the camp as soon as it
        // is initialized.
        User.OnSelectOralCamp(nCamp);
        NextScreen(classType switch { OralClass.Picture => "oral_picture_lesson", OralClass.Extend => "oral_extend_lesson", _ => "oral_flash_lesson" });
    }

    void BackButtonClicked() => User.LoadAppScene();
}
