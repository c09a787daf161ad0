/*
 * Draws the cards for practice lessons and the panel with the practice counts. A card is built
 * first and then given its lesson by SetData, which stores it and calls LoadUI; the subclasses
 * write their texts there and leave the picture to the base class, which queues its download. The
 * two kinds of card differ in where the title goes and whether the number of readings is shown.
 * OralHistoryView stands apart and shows the counts of UserController whenever UpdateUI is called.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The card of a practice lesson.</summary>
public abstract class OralLessonCellItem : Component
{
    /// <summary>
    /// Not touchable, like the label below, so that a tap on it reaches the button of the card.
    /// </summary>
    protected readonly Picture bgImage = new() { Touchable = false };
    protected readonly Label titleLabel = new("", 36) { LineHeight = .85f, MinSize = 24, Touchable = false };
    readonly Button button = new();

    public OralBaseLessonData lessonData { get; private set; } = new();

    public virtual Node Build() => Group("lesson", 0, 0, 308, 350, this, new Shape { Radius = 44, Lip = 10, LipColor = "#D5E6F5", Shadow = 8 }, button,
        new Node("bgImage") { Position = new(0, 54), Size = new(180, 180), With = { bgImage } });

    /// <summary>
    /// Needs Build to have run, since LoadUI may use parts made there. Call it once for a card:
    /// each call with a handler adds one more to the button. Null leaves the card without an
    /// action.
    /// </summary>
    public void SetData(OralBaseLessonData data, Action<OralBaseLessonData>? onClicked)
    {
        lessonData = data;
        // Comes after the assignment, because the overrides read lessonData and not a parameter.
        LoadUI();
        if (onClicked is not null) button.Clicked.Add(() => onClicked(data));
    }

    /// <summary>
    /// The picture comes later. If the card is gone by then, or there is no texture, the callback
    /// changes nothing.
    /// </summary>
    protected virtual void LoadUI() => DownloadManager.instance.AddQueue(lessonData.img, (_, texture) =>
    {
        if (!Destroyed && texture is not null) bgImage.Sprite = texture;
    });
}

public sealed class OralFlashLessonCellItem : OralLessonCellItem
{
    public override Node Build()
    {
        var card = base.Build();
        card.Add(Group("titleLabel", 0, -100, 280, 100, titleLabel));
        return card;
    }

    protected override void LoadUI()
    {
        // Escaped so that signs in a title aren't read as the label's markup.
        titleLabel.Text = RichText.Escape(lessonData.title);
        base.LoadUI();
    }
}

/// <summary>Tells also how often the child has read it.</summary>
public sealed class OralPictureLessonCellItem : OralLessonCellItem
{
    readonly Color readColor = Color.Green, unreadColor = Color.SoftInk.Lighter(.3f);
    /// <summary>
    /// Carries the lesson's title on this card; the inherited titleLabel tells the number of
    /// readings instead.
    /// </summary>
    readonly Label name = new("", 32) { LineHeight = .85f, MinSize = 22, Touchable = false };
    Shape textBgImage = null!;

    public override Node Build()
    {
        var card = base.Build();
        // Raised from 54 to 78 to make room for two lines of text, the name and the strip.
        card["bgImage"].Position = new(0, 78);
        card.Add(Group("name", 0, -54, 280, 76, name));
        // The colour here is only a start; LoadUI sets it by the count.
        var strip = Pill("read", 0, -124, 220, 52, unreadColor, Group("titleLabel", 0, 0, 210, 50, titleLabel));
        (textBgImage, titleLabel.Color, titleLabel.FontSize) = (strip.Get<Shape>()!, Color.White, 30);
        textBgImage.Touchable = false;
        card.Add(strip);
        return card;
    }

    protected override void LoadUI()
    {
        // A count of 0 gives the grey strip with the "not read" text; a count of 3 gives the green
        // one with 3 put into ReadXTimes.
        name.Text = RichText.Escape(lessonData.title);
        (textBgImage.Color, titleLabel.Text) = lessonData.learnCnt == 0 ? (unreadColor, MESSAGES.stillNotRead) : (readColor, string.Format(MESSAGES.ReadXTimes, lessonData.learnCnt));
        base.LoadUI();
    }
}

/// <summary>How much the child has practised, in all and today.</summary>
public sealed class OralHistoryView : Component
{
    readonly Label totalPictureLabel = Figure(), totalFlashLabel = Figure(), totalExtendLabel = Figure();
    readonly Label todayPictureLabel = Figure(), todayFlashLabel = Figure(), todayExtendLabel = Figure();

    static Label Figure() => new("", 40) { Weight = 800, Wrap = false };

    /// <summary>
    /// The counts named flash stand in the row of words, picture in that of sentences and extend in
    /// that of stories.
    /// </summary>
    public Node Build(float x, float y) => Panel("history", x, y, 470, 880, Color.White, this,
        Text("练习记录", 48, 0, 380, 400),
        Text("一共", 32, 25, 310, 140, color: Color.SoftInk), Text("今天", 32, 155, 310, 140, color: Color.SoftInk),
        Row("🍎", "单词", 170, totalFlashLabel, todayFlashLabel),
        Row("💬", "句子", -40, totalPictureLabel, todayPictureLabel),
        Row("📖", "故事", -250, totalExtendLabel, todayExtendLabel));

    static Node Row(Sprite picture, string name, float y, Label total, Label today) => Pill("row", 0, y, 420, 160, Color.Mist,
        Pic(picture, -140, 22, 84), Text(name, 30, -140, -44, 140), Group("total", 25, 0, 130, 100, total), Group("today", 150, 0, 120, 100, today));

    /// <summary>
    /// Nothing here listens for new counts, so it has to be called again after they change.
    /// </summary>
    public void UpdateUI()
    {
        var history = UserController.Instance.GetOralHistoryData();
        void Tell(Label label, int count, string unit) => label.Text = $"{count}{unit}";
        Tell(totalPictureLabel, history.total_picture, MESSAGES.unitTimes);
        Tell(todayPictureLabel, history.today_picture, MESSAGES.unitTimes);
        Tell(totalExtendLabel, history.total_extend, MESSAGES.unitTimes);
        Tell(todayExtendLabel, history.today_extend, MESSAGES.unitTimes);
        // The flash counts are given in pages, the other two kinds in times.
        Tell(totalFlashLabel, history.total_flash, MESSAGES.unitPages);
        Tell(todayFlashLabel, history.today_flash, MESSAGES.unitPages);
    }
}
