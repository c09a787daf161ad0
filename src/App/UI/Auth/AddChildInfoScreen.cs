/*
 * Builds the form for a new child from the fields of the base class, and on start either hands the
 * entries to User or marks the missing name. The red outline and the error text belong together:
 * HideError hides both once the form stands, and again 3.5 seconds after a refused start.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Asks who is going to learn.</summary>
public sealed class AddChildInfoScreen : ChildInfoScreen
{
    /// <summary>
    /// A border without a filling that takes no touches, so the name field under it stays visible
    /// and can still be tapped.
    /// </summary>
    readonly Node redOutline_Image = new Node("redOutline_Image") { With = { new Shape { Color = Color.Clear, Radius = 52, Border = 6, BorderColor = Color.Red, Touchable = false } } }.Fill();
    readonly Node errMsg_Object = Group("errMsg_Object", -228, 128, 460, 44, new Label("请先填写孩子的昵称", 32) { Color = Color.Red, Align = Align.Left });

    protected override void OnCreated()
    {
        var fields = ChildFields(0);
        fields["name_InputField"].Add(redOutline_Image);
        fields.Add(errMsg_Object);
        Node.Add(Ui.Card("谁来学英语？", AuthScene.CardPlace.X, 0, 1140, 940, fields,
            TextButton("start_Button", "开始学习", 0, -360, 560, 120, Color.Orange, OnStart, "🚀")));
        // Most who begin are about five.
        Fill("", 0, DateTime.Today.AddYears(-5));
        HideError();
    }

    // The start button's; the engine's own OnStart stays as it is.
    new void OnStart()
    {
        // Trimmed first, so a name of nothing but spaces counts as missing.
        var name = name_InputField.Text.Trim();
        if (name == "")
        {
            redOutline_Image.Show();
            errMsg_Object.Show();
            After(3.5f, HideError);
        }
        else User.OnSetChildInfo(name, gender, year_Snap.GetSelectedValue(), month_Snap.GetSelectedValue());
    }

    void HideError()
    {
        redOutline_Image.Hide();
        errMsg_Object.Hide();
    }
}
