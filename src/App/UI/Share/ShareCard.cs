using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A check-in card: a background, a picture in its frame, and what the child has done so far.</summary>
public sealed class ShareCard : Component
{
    public const float Width = 600, Height = 900, FrameWidth = 540, FrameHeight = 600;

    /// <summary>Three friends below the frame are so tall.</summary>
    public const float SmallFriends = 250;

    Node background = null!, frame = null!;

    public ShareInfoUI Info { get; } = new();

    public Node Build(string name, float x, float y, float zoom)
    {
        var card = Group(name, x, y, Width, Height, this, new Mask { Radius = 40 },
            background = Group("shareBGImage", 0, 0, Width, Height),
            Panel("border", 0, 120, FrameWidth + 20, FrameHeight + 20, Color.White),
            frame = Group("frame", 0, 120, FrameWidth, FrameHeight, new Mask { Radius = 36 }),
            Info.Build(0, -314));
        card.Zoom = zoom;
        return card;
    }

    /// <summary>Puts these in place of what it showed before.</summary>
    public void Show(ShareTheme theme, Node picture)
    {
        background.DestroyChildren();
        background.Add(theme.Build(Width, Height, SmallFriends));
        if (picture.Parent == frame) return;
        frame.DestroyChildren();
        frame.Add(picture);
    }
}

/// <summary>Tells friends how far the child has come.</summary>
public sealed class ShareInfoUI : Component
{
    // The shared formats name their sizes for a stage that is 812 units wide.
    const float Scale = 2.6f;

    readonly Label descLabel = new("", 30), totalLabel = new(), studyLabel = new(), shareLabel = new();

    public Node Build(float x, float y) => Group("ShareInfoUI", x, y, 540, 220, this,
        Group("descLabel", 0, 68, 540, 84, descLabel),
        Figure(totalLabel, "totalLabel", "📅", -180),
        Figure(studyLabel, "studyLabel", "📖", 0),
        Figure(shareLabel, "shareLabel", "📸", 180),
        Pic("🦁", -84, -100, 34),
        Text("Kestova英语", 26, 20, -100, 180, color: Color.SoftInk));

    static Node Figure(Label label, string name, Sprite picture, float x)
    {
        (label.FontSize, label.Wrap) = (24, false);
        return Pill(name, x, -24, 168, 92, Color.White, Pic(picture, -52, 0, 50), new Node("figure") { Position = new(26, 0), Size = new(100 / Scale, 80 / Scale), Zoom = Scale, With = { label } });
    }

    public void SetData(Model.ShareInfo info)
    {
        var user = UserController.Instance;
        var (at, growth) = (user.GetCurrentLearnData(), user.GetGrowthData());
        var camp = at.level_id < 1 ? "英语" : at.IsTest ? $"Camp{at.level_id} Test" : $"Camp{at.level_id}-{at.cur_lesson_id}-{at.cur_part_id}";
        descLabel.Text = string.Format(MESSAGES.shareInfoDescriptionFormat, RichText.Escape(user.GetCurrentUser().profile.name), camp).Replace(", ", "，\n");
        totalLabel.Text = string.Format(MESSAGES.shareInfoTotalItemFormat, growth.total_learn_days);
        studyLabel.Text = string.Format(MESSAGES.shareInfoStudyItemFormat, info.pass_cnt);
        // The card is today's check-in itself.
        shareLabel.Text = string.Format(MESSAGES.shareInfoShareItemFormat, growth.today_shared == 0 ? growth.total_shares + 1 : growth.total_shares);
    }
}
