/*
 * Collects a parent's words and pictures and hands them to User.SendReport. The row of cells is
 * itself the list of pictures: paths are read from the children of _parent when needed, and the
 * cells call AddNewItem as they are filled or removed. Each showing starts with an empty form, and
 * a successful send hides the panel.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Takes what a parent wants to tell us, with up to five pictures.</summary>
public sealed class ReportView : Component
{
    const int MostPictures = 5;

    readonly InputField _content = new() { ManyLines = true };
    readonly Label _letterCount = new("", 30) { Color = Color.SoftInk, Align = Align.Right };
    readonly int _maxLength = 120;
    Node _parent = null!;

    static UserController User => UserController.Instance;

    public Node Build()
    {
        _content.Limit = _maxLength;
        _content.Changed.Add(OnContentChanged);
        var panel = Cover("reportView", Color.Ink.Fade(.55f), this, new Lessons.PopUp(), Ui.Card("有话对我们说", 0, 0, 1300, 960,
            Words(),
            Group("_letterCount", 440, -10, 240, 50, _letterCount),
            AppConfig.Current.StaysHere
                ? Text("反馈只保存在这台电脑上，我们暂时收不到", 34, -250, -10, 640, color: "#C2571A", align: Align.Left)
                : Text("附上几张图片，我们更容易明白", 34, -250, -10, 640, color: Color.SoftInk, align: Align.Left),
            _parent = Group("_parent", 0, -150, 1140, 200, new Row { Spacing = new(24, 0), Align = Align.Left }),
            TextButton("sendBtn", AppConfig.Current.StaysHere ? "保存" : "发送", 0, -370, 480, 124, Color.Orange, OnSendButton_Clicked, "💌"),
            RoundButton("closeButton", "close", 580, 410, 90, Color.SoftInk, OnClose)));
        panel.Hide();
        return panel;
    }

    Node Words()
    {
        var field = Ui.Field(_content, "_content", "哪里不好用？还想要什么？请告诉我们", 0, 170, 1140);
        (field.Size, field.Get<Shape>()!.Radius, field["text"].Size) = (new(1140, 260), 44, new(-84, -50));
        return field;
    }

    protected override void OnShown()
    {
        // Destroying the cells of the last showing also deletes their picture files, through
        // ReportCellItem.OnDestroyed.
        _parent.DestroyChildren();
        AddNewItem();
        _content.Text = "";
        // Puts the counter at 0/120, whether or not setting the text raises Changed.
        OnContentChanged("");
    }

    void OnContentChanged(string text) => _letterCount.Text = $"{text.Length}/{_maxLength}";

    /// <summary>Makes room for one more picture while there may be more.</summary>
    public void AddNewItem()
    {
        // Keeps at most one empty cell, and five in all. With three filled cells a fourth is
        // added; further calls do nothing until that one is filled. In an empty row All is true,
        // so the first cell comes from here too.
        if (_parent.Children.Count < MostPictures && Items.All(i => i._path != "")) _parent.Add(new ReportCellItem { _reportView = this }.Build());
    }

    IEnumerable<ReportCellItem> Items => _parent.Children.Select(c => c.Get<ReportCellItem>()!);

    void OnSendButton_Clicked()
    {
        // Words are required: pictures alone are not sent.
        if (string.IsNullOrWhiteSpace(_content.Text)) UIManager.Instance.ShowToast(MESSAGES.ReportEmptyAlert);
        else User.SendReport(_content.Text, 1, [.. Items.Select(i => i._path).Where(path => path != "")], success =>
        {
            // After a failure the panel stays open with its words and pictures, ready for another
            // try.
            if (!success) return;
            UIManager.Instance.ShowToast(AppConfig.Current.StaysHere ? "已保存在这台电脑上，谢谢！" : MESSAGES.ReportSuccessAlert);
            // The answer can come after the view is destroyed, when there is no panel left to
            // hide.
            if (!Destroyed) OnClose();
        });
    }

    void OnClose() => Node.Hide();
}
