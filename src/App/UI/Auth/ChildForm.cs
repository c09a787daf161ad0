/*
 * Holds the entry fields for one child on a single node and gives their values back through its
 * properties. Build comes first: it creates the red outline that Fill and HasName use. Fill then
 * sets the ranges and marks a gender, and HasName is the check to make before Name is used.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A child's name, whether it is a boy or a girl, and the month of its birth.</summary>
public sealed class ChildForm : UIComponentBase
{
    readonly InputField name_InputField = new() { Limit = 12 };
    readonly PageSnapVertical year_Snap = new() { Write = year => $"{year}年" }, month_Snap = new() { Write = month => $"{month}月" };
    readonly Toggle male_Toggle = new(), female_Toggle = new();
    Node redOutline_Image = null!;

    public string Name => name_InputField.Text.Trim();
    /// <summary>
    /// With neither box marked this reads 0, a boy; Fill marks one of them.
    /// </summary>
    public int Gender => female_Toggle.IsOn ? 1 : 0;
    public int Year => year_Snap.GetSelectedValue();
    public int Month => month_Snap.GetSelectedValue();

    public static Node Build(ChildForm form, float x, float y)
    {
        form.redOutline_Image = new Node("redOutline") { With = { new Shape { Color = Color.Clear, Radius = 52, Border = 6, BorderColor = Color.Red, Touchable = false } } }.Fill();
        form.redOutline_Image.Hide();
        var node = Group("child", x, y, 1000, 540, form,
            Ui.Field(form.name_InputField, "name_InputField", "孩子的昵称", 0, 215, 1000, form.redOutline_Image),
            Ui.Choice(form.male_Toggle, "male_Toggle", -385, -60, 230, 300, Pic("👦", 0, 32, 170), Text("男孩", 40, 0, -100, 200)),
            Ui.Choice(form.female_Toggle, "female_Toggle", -125, -60, 230, 300, Pic("👧", 0, 32, 170), Text("女孩", 40, 0, -100, 200)),
            PageSnapVertical.Build(form.year_Snap, "year_Snap", 145, -74, 230),
            PageSnapVertical.Build(form.month_Snap, "month_Snap", 395, -74, 190),
            Text("出生年月", 32, 258, 88, 400, 44, Color.SoftInk));
        form.male_Toggle.Group = form.female_Toggle.Group = node;
        return node;
    }

    /// <summary>Shows what is known of a child. A new one is taken for a boy of five until told otherwise.</summary>
    public void Fill(string name = "", int gender = 0, DateTime? birthday = null)
    {
        var born = birthday ?? DateTime.Today.AddYears(-5);
        // The second number is the first one left out, as 1 and 13 for the months show, so the
        // years end with the present one. They begin 18 years back, or at the year of birth if
        // that is earlier, so that it can be selected: in 2030 a child born in 2010 starts the
        // list at 2010, not 2012.
        year_Snap.SetData(Math.Min(born.Year, DateTime.Today.Year - 18), DateTime.Today.Year + 1);
        month_Snap.SetData(1, 13);
        // Selected after the ranges are set, since the value must lie within them. The day of
        // birth is not kept.
        year_Snap.SetSelectedValue(born.Year);
        month_Snap.SetSelectedValue(born.Month);
        (gender == 0 ? male_Toggle : female_Toggle).IsOn = true;
        name_InputField.Text = name;
        redOutline_Image.Hide();
    }

    /// <summary>Is there a name? If not, the field asks for it.</summary>
    public bool HasName()
    {
        // Name is trimmed, so spaces alone do not pass.
        if (Name != "") return true;
        redOutline_Image.Show();
        UIManager.Instance.ShowToast(MESSAGES.InputName);
        // Given the form's own x, because Build may place it away from the middle.
        Shake(Node.Position.X, 4, 12, .06f);
        // The outline goes by itself after 3.5 seconds, or sooner when Fill runs.
        After(3.5f, redOutline_Image.Hide);
        return false;
    }
}
