/*
 * Sets up a spelling game with a grid of six pictures, where somebody hides in each country until
 * its name is written. V2 lists the hiding places and turns them into the arrays of C12_L01_V2,
 * which finds picture, word, hint and reply by one index. The part copies the line and the button
 * for each picture, compares what is written with the name, and on a match makes the picture grow
 * and shows its second scene. Posted and Flagpole come from the story in V1.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Fox plays hide and seek in six countries. Whoever hides there comes out, and fills the stage, when the country's name is written.
public sealed partial class C12_L01
{
    /// <summary>
    /// The entries in hidden must follow the order of countries, because names and flags are taken
    /// from there by index, and the hints in gaps must do so, too.
    /// </summary>
    public Node V2()
    {
        // The flag stands on the side where nobody hides: the parrot is at -400, so its flag is on
        // the right, and the camel at 500 has it on the left. Fox's usual -290 suits a flag on the
        // left; with one on the right he gets 170 or 200.
        const float feet = -350, left = -880, right = 480;
        static Node Fox(Pose pose, float x = -290) => Posted(x, pose, 1.15f, feet);
        (string Who, string Finds, float Flag, Node Land, IPiece?[] Hides, Node ComesOut)[] hidden =
        [
            ("🦜", "Boo! Welcome to Brazil!", right,
                View(Place.Jungle, 1.5f, 0, 40),
                [Friend("🦜", -400, Pose.Stand, 1.4f, feet), Near("bush", -420, -260, 700), Fox(Pose.Ask, 170)],
                View(Place.Jungle, 2.2f, -200, 200,
                    Posted(-480, Pose.Mouth, 1.6f, -560).Feels(Feeling.Surprised), Friend("🦜", 300, Pose.Cheer, 2.5f, -520), Near("bush", 860, -420, 900))),
            ("🦌", "Canada is cold. Let's run!", right,
                View(Place.Snow, Mood.Evening | Mood.Snow, 1.4f, 0, 40),
                [Friend("🦌", -600, Pose.Stand, 1.45f, feet), Near("bush snow", -620, -240, 760), Fox(Pose.Shoulders, 170).Feels(Feeling.Scared)],
                View(Place.Snow, Mood.Evening | Mood.Snow, 1.9f, 200, 120,
                    Posted(-700, Pose.RideAHorse, 2, -470, "🦌").Feels(Feeling.Scared).Moves(60, -470, .1f, 1.4f), Near("fir snow", 820, -120, 1100))),
            ("🐪", "Egypt is full of sand, and now you are, too!", left,
                View(Place.Desert, 1.3f, 0, 40),
                [Friend("🐪", 500, Pose.Stand, 1.8f, feet), Pic("pyramid", 320, -90, 640), Fox(Pose.UseATelescope)],
                View(Place.Desert, 1.9f, 200, 100,
                    Friend("🐪", 330, Pose.Cheer, 1.95f, -500), Posted(-380, Pose.Cheer, 1.7f, -690).Feels(Feeling.Surprised).Meant(), Oval(-380, -430, 940, 330, "#F3CF8E", "#DDA95F"))),
            ("🐘", "India is hot. Here's a shower!", right,
                View(Place.River, Mood.Evening, 1.6f, 0, 40),
                [Friend("🐘", -500, Pose.Stand, 1.9f, feet), Near("tulips", -560, -280, 560), Fox(Pose.Shrug, 200)],
                View(Place.River, Mood.Evening, 2.2f, -200, 160,
                    Pic("elephant sprays", -420, -20, 1060).Mirrored(), Posted(460, Pose.Laugh, 1.6f, -540), Pic("💦", 130, 250, 360).Bobs(60, -40, .2f))),
            ("🦒", "Kenya is sunny. I need your hat!", left,
                Camps.Kenya.View(1.4f, 0, 40),
                [Friend("🦒", 640, Pose.Stand, 1.45f, feet), Pic(Camps.Kenya.Acacia, 640, -130, 560), Fox(Pose.PointUp).PutsOn("👒")],
                Camps.Kenya.View(2, -200, 160,
                    Friend("🦒", 300, Pose.Cheer, 2.1f, -880), Pic("👒", 300, 370, 360), Posted(-400, Pose.Head, 1.6f, -560).Feels(Feeling.Surprised))),
            ("🐕", "Woof! Mexico has the biggest hats!", right,
                View(Place.Market, Mood.Night, 1.4f, 0, 40),
                [Friend("🐕", -520, Pose.Stand, 1.5f, feet), Pic(Sombrero, -520, 90, 760).Wobbles(4, .5f), Fox(Pose.Think, 170)],
                View(Place.Market, Mood.Night, 2, 200, 140,
                    Friend("🐕", -420, Pose.Cheer, 2.2f, -480), WithHat(Friend("fox", 360, Pose.PlayTheGuitar, 1.4f, -500)), Near("fairy lights lights", 0, 420, 1900))),
        ];
        // A large sheet, so that two rows of it fill the stage.
        static Node Sheet(params IEnumerable<IPiece?> with) => Group("sheet", 0, 0, 2280, 1700, with);
        // One sign serves twice, as a child of the button and as its x_Obj. A second call would
        // give the button a sign that isn't on it.
        var wrong = WrongSign(90);
        // The part counts row by row: index 4 is 4 / 3 = 1 and 4 % 3 = 1, the middle of the lower
        // row, with "Kenya", "K_ny_" and the giraffe. Lacks wants row * column = 6 entries in each
        // array.
        var part = new C12_L01_V2
        {
            row = 2,
            column = 3,
            problems = [.. countries.Select(c => c.Name)],
            gaps = ["Br_z_l", "C_n_d_", "Eg_pt", "Ind__", "K_ny_", "M_x_c_"],
            replies = [.. hidden.Select(c => c.Who.Asks(c.Finds, ""))],
            // The part's number lies over the top of the first one.
            obj = [.. hidden.Select((c, i) => Later(Group(countries[i].Name, 0, 0, 0, 0,
                Box(0, -22, 556, 324, 34, "#FFFFFF", "#DCE6F2").Shaded(10),
                Group("picture", 0, -22, World.Width, World.Height, new Mask { Radius = 60 }, Led(c.Land.With(Flagpole(i, c.Flag, feet, 500, i == 0 ? 560 : 760)), c.Hides, c.ComesOut)).Sized(.277f))))],
            m_inputField = Later(new Node("line")
            {
                With = { Group("paper", 0, -24, 540, 104, new Shape { Radius = 30, Shadow = 8 }, new Node("word") { With = { new InputField { FontSize = 66, Limit = 10 } } }.Fill(16)) },
            }),
            m_btn = Later(new Node("send")
            {
                With =
                {
                    new Button(),
                    new C_Btn_Submit { x_Obj = wrong },
                    Pill("back", 0, 0, 190, 84, Color.Green, Pic("✔️", 0, 0, 54)),
                    wrong,
                },
            }),
            s_parent = Sheet(),
        };
        // Both sheets have the same size, so the same anchors put a line under its picture:
        // columns are 2280 * .8 / 3 = 608 apart, which leaves 52 between cards of 556. The second
        // sheet lies over the first, and the part hides it while a picture fills the stage. The
        // line and the button at the end are patterns for Init_Screen to copy.
        return Scene(part, Landscape(new(Place.Hills, Mood.Evening), 1.9f, 0, -480), Sheet(part.obj), part.s_parent, part.m_inputField, part.m_btn);
    }
}
