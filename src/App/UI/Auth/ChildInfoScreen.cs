/*
 * Gives derived screens the entry fields for a child and keeps the chosen gender up to date. A
 * derived screen calls ChildFields first, which builds the fields and connects the toggles, and
 * then Fill, which sets their values. It reads the name, year, month and gender from the protected
 * members itself.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A screen that asks for a child's name, whether it is a boy or a girl, and the month of its birth.</summary>
public abstract class ChildInfoScreen : IScreen
{
    protected readonly InputField name_InputField = new() { Limit = 30 };
    protected readonly PageSnapVertical year_Snap = new() { Write = year => $"{year}年" }, month_Snap = new() { Write = month => $"{month}月" };
    protected readonly Toggle male_Toggle = new(), female_Toggle = new();

    /// <summary>0 is a boy, 1 a girl.</summary>
    protected int gender;

    protected Node ChildFields(float y)
    {
        var fields = Group("child", 0, y, 1000, 540,
            Ui.Field(name_InputField, "name_InputField", "孩子的昵称", 0, 215, 1000),
            Ui.Choice(male_Toggle, "male_Toggle", -385, -60, 230, 300, Pic("👦", 0, 32, 170), Text("男孩", 40, 0, -100, 200)),
            Ui.Choice(female_Toggle, "female_Toggle", -125, -60, 230, 300, Pic("👧", 0, 32, 170), Text("女孩", 40, 0, -100, 200)),
            year_Snap.Build("year_Snap", 145, -74, 230),
            month_Snap.Build("month_Snap", 395, -74, 190),
            Text("出生年月", 32, 258, 88, 400, 44, Color.SoftInk));
        male_Toggle.Group = female_Toggle.Group = fields;
        // Each toggle is passed along with its handler, which needs it to see whether it is on.
        male_Toggle.Changed.Add(OnMaleToggleValueChanged, male_Toggle);
        female_Toggle.Changed.Add(OnFemaleToggleValueChanged, female_Toggle);
        return fields;
    }

    /// <summary>Shows what is known of a child.</summary>
    protected void Fill(string name, int gender, DateTime birthday)
    {
        // Starts 18 years back, or at the year of birth if that is earlier, so that the year
        // selected below is in the list. The end is left out, hence the + 1 here and the 13 for
        // twelve months.
        year_Snap.SetData(Math.Min(birthday.Year, DateTime.Today.Year - 18), DateTime.Today.Year + 1);
        month_Snap.SetData(1, 13);
        year_Snap.SetSelectedValue(birthday.Year);
        month_Snap.SetSelectedValue(birthday.Month);
        // The parameter gender hides the field of that name, so the field is not set here: it
        // follows through the Changed handlers of the toggle marked below.
        name_InputField.Text = name;
        (gender == 0 ? male_Toggle : female_Toggle).IsOn = true;
    }

    public void OnMaleToggleValueChanged(Toggle toggle)
    {
        // Only a toggle that is on writes the field, so the one being switched off cannot undo the
        // choice, in whatever order the two report.
        if (toggle.IsOn) gender = 0;
    }

    public void OnFemaleToggleValueChanged(Toggle toggle)
    {
        if (toggle.IsOn) gender = 1;
    }
}
