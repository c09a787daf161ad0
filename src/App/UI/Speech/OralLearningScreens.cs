/*
 * Gives the practice screen its two looks. The picture screen has one image and one label, which
 * LoadContent fills anew for each sentence. The flash screen builds a card for every sentence once
 * per lesson and lets the slider lead: GoTo only scrolls, and the card that becomes active reports
 * its sentence to OnPageActivated, which sets currentPartIndex and loads the sound. While
 * bRecording is set, OnFrame holds the slider's flag on in every frame.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>One picture at a time, with the sentence below.</summary>
public sealed class PictureOralLearningScreen : OralLearningScreen
{
    readonly Picture contentImage = new();
    readonly Label sentence = new("", 76) { MinSize = 40 };
    Node skipButton = null!;

    protected override void AddContent()
    {
        Node.Add(Panel("content", 0, 110, 1180, 740, Color.White,
            new Node("contentImage") { Position = new(0, 110), Size = new(420, 420), With = { contentImage } },
            Group("sentence", 0, -240, 1080, 210, sentence)));
        Node.Add(skipButton = TextButton("skipButton", "跳过", 760, 440, 240, 104, Color.SoftInk.Lighter(.2f), NextContent));
    }

    protected override void UpdateButtonState()
    {
        base.UpdateButtonState();
        skipButton.Active = !IsLast;
    }

    protected override void LoadContent()
    {
        base.LoadContent();
        if (Current is not { } item) return;
        // Escaped so that signs in the sentence are shown as text and not read as markup.
        sentence.Text = RichText.Escape(item.sentence);
        DownloadManager.instance.AddQueue(item.img_file, (_, texture) =>
        {
            // Pictures may arrive late, so one whose sentence is no longer current is dropped.
            if (!Destroyed && texture is not null && item == Current) contentImage.Sprite = texture;
        });
    }
}

/// <summary>Cards to swipe through, standing upright.</summary>
public sealed class FlashOralLearningScreen : OralLearningScreen
{
    const float Width = 812, Height = 690;

    readonly PageSlider slider = new();
    /// <summary>
    /// Set once the cards stand. LoadContent runs for every sentence, but only the first run after
    /// Initialize may build them.
    /// </summary>
    bool isLoadPages;

    protected override void AddContent() => Node.Add(slider.Build("cards", 0, 140, Width, Height));

    public override void Initialize()
    {
        // The old cards must be gone before the base asks for sentences, as their arrival builds
        // the new ones.
        isLoadPages = false;
        slider.Clear();
        base.Initialize();
    }

    protected override void LoadContent()
    {
        if (!isLoadPages) LoadPages();
        base.LoadContent();
    }

    void LoadPages()
    {
        isLoadPages = true;
        foreach (var item in lessonData)
        {
            var page = new FlashOralLearningPageCellItem();
            // The card has no data until SetData, so becoming active while it is added reports
            // nothing.
            slider.AddPage(page.Build(OnPageActivated));
            page.SetData(item);
        }
    }

    // The card that comes to rest tells so, whether a finger or a button has turned it.
    protected override void GoTo(int index) => slider._scroller.ScrollToPage(index);

    void OnPageActivated(OralLessonData item)
    {
        var index = lessonData.IndexOf(item);
        // Below zero, the card's sentence isn't in this lesson. An equal index means that it is
        // already loaded, as with the first card, and loading again would restart its sound.
        if (index < 0 || index == currentPartIndex) return;
        currentPartIndex = index;
        LoadContent();
    }

    // No page turns while the child speaks.
    protected override void OnFrame() => slider._scroller._isScrolling = bRecording;
}

/// <summary>One card: its picture and what to say.</summary>
public sealed class FlashOralLearningPageCellItem : Component
{
    readonly Picture image = new();
    readonly Label sentence = new("", 84) { MinSize = 36 };
    OralLessonData? _data;

    /// <summary>
    /// Puts this component and the PageView on one node, so the card hears when its page becomes
    /// active and passes on its own sentence.
    /// </summary>
    public Node Build(Action<OralLessonData> activated)
    {
        var view = new PageView();
        view.OnActiveStateChanged.Add(active =>
        {
            if (active && _data is not null) activated(_data);
        });
        return Group("page", 0, 0, 0, 0, this, view, Panel("card", 0, 0, 780, 660, Color.White,
            new Node("image") { Position = new(0, 85), Size = new(410, 410), With = { image } },
            Group("sentence", 0, -225, 700, 170, sentence)));
    }

    public void SetData(OralLessonData data)
    {
        _data = data;
        sentence.Text = RichText.Escape(data.sentence);
        // No check for a changed sentence is needed here, since LoadPages gives each card its data
        // only once.
        DownloadManager.instance.AddQueue(data.img_file, (_, texture) =>
        {
            if (!Destroyed && texture is not null) image.Sprite = texture;
        });
    }
}
