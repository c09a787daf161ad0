/*
 * Asks which of three greetings fits, in eight meetings. V5 keeps each picture beside its
 * question, splits the pairs into itemsList and the told lines, and so both have the same index.
 * The three answers are speech bubbles that stay at the right for all the questions and report
 * their number when clicked. No backdrop here names a Mood, because the hour must be heard and not
 * seen; a new picture has to keep to that.
 */
namespace Kestova.Camps;

// Eight who meet, and three greetings. Only the line tells whether it's night.
public sealed partial class C1_L11
{
    public Node V5()
    {
        var part = new C1_L11_V5();
        (Node Page, string Line)[] questions =
        [
            (GrandmaBehindTheFence(), "It's afternoon. What does Mei say?"),
            (JunAndHisTeddy(), "It's night. What does Jun say?"),
            (BearInTheWater(), "It's afternoon. What does Fox say to Bear?"),
            (OwlOnHerBooks(), "It's night. What do I say to Owl?"),
            (ClockOnFoxsHead(), "It's morning. What does Fox say?"),
            (GrandpaWithHisCat(), "It's night. What does Grandpa say?"),
            (HenOnHerEggs(), "It's morning. What do I say to the hen?"),
            (UpsideDown(), "It's afternoon. What do Mei and Jun say?"),
        ];
        part.itemsList = [.. questions.Select(q => q.Page)];
        Tell(part, [.. questions.Select(q => q.Line)]);
        (string Name, Sprite Sign, Color Colour)[] greetings =
        [
            ("Good morning!", "🐓", Color.Orange),
            ("Good afternoon!", "🌞", Color.Blue),
            ("Good night!", "🌙", Color.Purple),
        ];
        // The middles of the bubbles, 190 apart: y 285, 95 and -95. With a height of 140 this
        // leaves 50 between two of them. The index is that of the greeting, and the buttons below
        // read their places from here.
        part.places = [.. greetings.Select((_, i) => new Vector2(685, 285 - i * 190))];
        part.buttonList = [.. greetings.Select((g, i) =>
        {
            // What may be said hangs in the air, pointed at the one who speaks.
            const float width = 500, height = 140;
            // RightMark comes first and gets the size of the bubble, so it lies behind the rest.
            // The tail ends at x -293, 43 beyond the left edge at -250, towards the friends, who
            // greet from the left half of each picture.
            var bubble = Group(g.Name, part.places[i].X, part.places[i].Y, width, height,
                RightMark(width, height),
                Cut("M -215 -36 L -293 30 L -175 40 Z", 0, Color.White),
                Pill("air", 0, 0, width, height, Color.White),
                Pic(g.Sign, -182, 0, 104),
                Text(g.Name, 41, 46, 0, 380, height, g.Colour.Darker(.25f), weight: 800));
            return bubble.Calls(part.ClickItem, i);
        })];
        // The bubbles come after all the pages, so no picture covers them, and the wrong sign
        // after both. It is stored in the part while the list is being made.
        return Scene(part, [.. part.itemsList, .. part.buttonList, part.wrongSign = WrongSign(150)]);
    }

    /// <summary>
    /// Gives the meetings one zoom and one shift, so that figures can be placed by the same measure
    /// in each. The view from the ceiling goes without it and uses Page.
    /// </summary>
    static Node Meeting(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.3f, 0, -40, there);

    /// <summary>
    /// The fence stands between the two in the list as well: after grandma, whom it hides in part,
    /// and before Mei, who is on our side of it.
    /// </summary>
    static Node GrandmaBehindTheFence() => Meeting(new(Place.Garden) { Without = Furnishing.All },
        Friend("grandma", 20, Pose.Water, 1.2f, -430).AtIt(),
        Pic("scenery/white fence", 60, -330, 800),
        Friend("mei", -600, Pose.Wave, 1.5f, -640).FacingRight().Looks(8, 3),
        Pic("scenery/roses", 700, -440, 700));

    // Seen from the ceiling.
    static Node JunAndHisTeddy() => Page(Place.Paper,
        Box(0, 0, 1960, 1120, 0, "#8FC7B8", "#5E9C8E"),
        Oval(620, -60, 980, 980, "#FFE3A8", "#F4C878"), Oval(620, -60, 800, 800, "#F58FA5", "#E5708A"),
        Pic("⚽", 420, -270, 210).Floating(), Pic("🧩", 800, -280, 210).Floating(),
        Box(-330, -60, 1080, 1260, 70, "#B97B4B", "#7F4C2C"),
        Pic("pillow", -330, 170, 900),
        Friend("jun", -480, Pose.Stand, 1.4f, -600).Feels(Feeling.Happy).Floating(),
        Pic("🧸", -130, 20, 380),
        Duvet(-330, -420, 1100, 540, Color.Orange));

    static Node BearInTheWater() => Meeting(new(Place.Bathroom) { Without = Furnishing.All | Furnishing.Window },
        Bath(60, -210, 1000,
            Friend("bear", 0, Pose.Wave, 1.2f, -430).Feels(Feeling.Happy).Looks(-8),
            Pic("rubber-duck", 0, 300, 190)),
        Friend("fox", -640, Pose.Hold, 1.4f, -600, "⚽").FacingRight().Looks(8, 2));

    /// <summary>
    /// A window in the room could show a sky and give the answer away, so it is left out.
    /// </summary>
    static Node OwlOnHerBooks() => Meeting(new(Place.Library) { Without = Furnishing.Window },
        Pic("📚", 30, -180, 520),
        Friend("owl", 30, Pose.Read, .9f, 20).Looks(-8, -6),
        Friend("pip", -620, Pose.Wave, 1.4f, -640).FacingRight().Looks(8, 8));

    static Node ClockOnFoxsHead() => Meeting(new(Place.Bedroom) { Without = Furnishing.Bed },
        Pic("pillow", -330, -40, 1150).Floating(),
        Friend("fox", -330, Pose.Stand, 2, -860).Feels(Feeling.Tired),
        Pic(AtSeven, -330, 330, 300));

    static Node GrandpaWithHisCat() => Meeting(new(Place.LivingRoom) { Without = Furnishing.Window },
        Friend("grandpa", -430, Pose.Wave, 1.35f, -480).Feels(Feeling.Happy).Looks(8, -3),
        Friend("🐈", 150, Pose.Sit, 1.1f, -400).Looks(-8, 5));

    /// <summary>
    /// The nest comes after the hen and covers her lower part, and the eggs come after the nest.
    /// They are 170 wide and 170 apart, so they lie side by side without a gap.
    /// </summary>
    static Node HenOnHerEggs() => Meeting(new(Place.Farm),
        Friend("🐔", 0, Pose.Stand, 1.5f, -360).Looks(-8),
        Oval(0, -370, 760, 300, "#F0CB6A", "#B98A3A"),
        AsOne(SideBySide(3, 170).Select(x => Pic("🥚", x, -230, 170))),
        Friend("pip", -640, Pose.Wave, 1.4f, -620).FacingRight().Looks(8),
        Pic("scenery/wheat", 600, -600, 1000));

    /// <summary>
    /// In path text y counts downward, so the bar at -400 is at 400 for the figures, just where
    /// Hanging puts their feet. It ends at x 300 in a post that goes down out of the picture.
    /// </summary>
    static Node UpsideDown() => Meeting(new(Place.Playground) { Without = Furnishing.All },
        Hanging("jun", -600),
        Hanging("mei", -80),
        Stroke("M -1000 -400 H 300 V 700", 36, "#F2647A", "#C93F5C"));

    /// <summary>
    /// The half turn puts the feet at the top, so 400 is the height from which one hangs, not the
    /// ground.
    /// </summary>
    static Node Hanging(string who, float x) => Friend(who, x, Pose.Wave, 1.2f, 400).Feels(Feeling.Laughs).Floating().Turned(180);
}
