namespace Kestova.Camps;

// The water ran for too long: everything swims out to sea, and Fox follows in the bath, through a day and a night.
public sealed partial class C1_L08
{
    public Node V4()
    {
        var part = new C1_L08_V4 { wrongSign = WrongSign(200) };
        (string Name, Sprite Picture, string Line)[] sought =
        [
            ("duck", "🦆", "Quack, quack! Where is the duck?"),
            ("dress", "👗", "Mei's blue dress! Where is it?"),
            ("light", Light, "It's dark! Where is the light?"),
            ("soap", "🧼", "Wash your hands with it."),
            ("ball", "🏐", "Let's play! Where is the ball?"),
            ("T-shirt", "👕", "It's green. It has two arms."),
            ("towel", "towel", "Brr! I'm wet! Where is the towel?"),
            ("jeans", "👖", "They are blue. They have two legs."),
        ];
        Tell(part, [.. sought.Select(s => ("fox", s.Line))]);
        // Nobody asks for the last three: there is always something to choose from.
        (string Name, Sprite Picture)[] afloat = [.. sought.Select(s => (s.Name, s.Picture)), ("hat", "👒"), ("radio", Radio), ("toothbrush", "🪥")];
        part.itemsList = [.. afloat.Select((thing, i) =>
        {
            const float size = 300;
            var floats = Findable(thing.Name, thing.Picture, 0, 0, size, Pic(Foam, 0, -size * .56f, size * 1.05f)).Calls(part.ClickItem, i);
            // Nobody sees that it is a light before it's on.
            if (thing.Name == "light") floats.AllBelow<Picture>().First(p => p.Sprite?.Name == Light).Color = dark;
            return floats;
        })];
        part.basket = Group("boat", -420, -60, 0, 0);
        Mood[] hours = [Mood.Day, Mood.Evening, Mood.Night, Mood.Night, Mood.Night, Mood.Evening, Mood.Day, Mood.Day];
        // Now he stands in the bath, and now only his head looks out.
        (Pose Does, float Y)[] deeds =
        [
            (Pose.Listen, -270), (Pose.Think, -430), (Pose.Eyes, -270), (Pose.Wave, -480),
            (Pose.UseATelescope, -270), (Pose.Shoulders, -350), (Pose.Cheer, -270), (Pose.Beckon, -440),
        ];
        // Somebody else looks at it each time.
        Node[] visitors =
        [
            Friend("🐦", -170, Pose.Fly, .5f, 215), Friend("🦩", -170, Pose.Fly, .5f, 240), Eyes(-170, 330, .5f), Friend("🦉", -170, Pose.Fly, .5f, 215),
            Friend("🦇", -170, Pose.Fly, .5f, 280), Friend("🦢", -170, Pose.Fly, .5f, 230), Friend("🐬", -170, Pose.Jump, .5f, 200), Friend("🐳", -170, Pose.Jump, .45f, 200),
        ];
        // What was found hangs on its rim, and the light shines there.
        Node Load(int found) => AsOne(sought.Take(found).Select((s, i) => Pic(s.Picture, -830 + i * 118, -175, 135).Turned(i * 37 % 20 - 10).Floating()));
        return Scene(part,
        [
            new FourAfloat(),
            Group("hours", 0, 0, World.Width, World.Height, [new PagesOfLines(), .. hours.Select((hour, i) => OnTheSea(hour, isLit: i > 2, visitors[i]))]),
            .. part.itemsList,
            Group("boats", 0, 0, World.Width, World.Height, [new PagesOfLines(), .. deeds.Select((deed, i) =>
                AsOne(Bath(-470, -230, 880, Friend("fox", -640, deed.Does, 1.15f, deed.Y).FacingRight()), Load(i)).Turned(i % 2 * 4 - 2))]),
            FoamAt(-500, -600, 1250),
            part.basket,
            part.wrongSign,
        ]);
    }

    static Node OnTheSea(Mood hour, bool isLit, Node visitor)
    {
        Color light = hour switch { Mood.Evening => "#FFC9C4", Mood.Night => "#6674BE", _ => Color.White };
        return Page(Place.Sea, hour,
            Group("sea", 0, -170, 1960, 760, new Picture("scenery/sea") { KeepAspect = false, Color = light, Touchable = false }),
            hour != Mood.Night ? null : isLit ? GlowAt(-300, 40, 1700) : Darkness("#0A103080"),
            visitor);
    }
}
