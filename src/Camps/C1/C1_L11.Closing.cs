/*
 * Builds a game in which a sleepy Fox is told what to do, and the player has a time of day and a
 * thing to choose from. V8 fills a C1_L11_V8 part with eight things, three hours and eleven spoken
 * problems, and wires the clicks to it by index. The list asked supplies both the problems and the
 * rooms behind them, so the two stay in step. The rooms exist once for each hour: day shows from
 * the start, evening and night are held back until their hour is marked right.
 */
namespace Kestova.Camps;

// Fox does what belongs to the time of the day, as well as he can while he is asleep.
public sealed partial class C1_L11
{
    /// <summary>
    /// The height at which SleepyFox stands unless told otherwise; the noodles habit lets him sink
    /// from here to Feet - 60, which is -390.
    /// </summary>
    const float Feet = -330;

    /// <summary>
    /// The node keeps the name of the thing, even for the clock, which alone is drawn with another
    /// picture, AtSeven.
    /// </summary>
    static Node Habit(Sprite thing, params IEnumerable<IPiece?> does) => Playing(thing.Name, 0, -50, 390, 440, Pic(thing.Name == "⏰" ? AtSeven : thing, 0, -130, 360), does);

    static Node SleepyFox(Pose pose, Sprite? holds = null, float y = Feet) => Friend("fox", 0, pose, .78f, y, holds).Wears(Clothes.Pyjamas);

    public Node V8()
    {
        var part = new C1_L11_V8 { isTutorial = true };
        part.bottomItemsList =
        [
            Habit("🧼", C1_L09.WashesItsFace(SleepyFox(Pose.Drink, "🧼").Feels(Feeling.Tired))),
            Habit("🪥", SleepyFox(Pose.BrushTeeth).Feels(Feeling.Asleep)),
            Habit("⏰", SleepyFox(Pose.Ears).Feels(Feeling.Surprised), Pic(AtSeven, 190, -40, 190).Trembles()),
            Habit("🛁", Pic(Role.Of("fox").Head, 0, -40, 250).Moves(0, 10, .1f, .3f), Pic("🛁", 0, -130, 430), Pic("🫧", 130, 60, 170).Comes(.2f)),
            // His nose is in them again.
            Habit("🍜", SleepyFox(Pose.Stand).Feels(Feeling.Asleep).Moves(0, Feet - 60, .2f, .4f), Pic("🍜", 0, -190, 300).Floating(), Pic("💤", 190, 60, 120).Comes(.6f)),
            Habit("👕", Friend("fox", 0, Pose.Cheer, .74f, Feet, wears: "nightcap").PutsOn("👕").Feels(Feeling.Asleep)),
            Habit("🪮", SleepyFox(Pose.Comb).Feels(Feeling.Asleep)),
            Habit("🥛", SleepyFox(Pose.Hold, "glass of milk").WithMoustache().Feels(Feeling.Tired)),
        ];
        // He waits beside his things, and goes to the one that is right.
        var waits = Friend("fox", -740, Pose.Stand, 1.2f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired);
        // The number handed to ClickBottomItem is the position in bottomItemsList, so reordering
        // the habits changes what a click reports. All eight share the one waiting Fox, and each
        // needs a child called "found".
        foreach (var (i, habit) in part.bottomItemsList.Index())
        {
            habit["found"].Add(new Instead { of = waits });
            habit.Calls(part.ClickBottomItem, i);
        }
        (string Line, Place Where)[] asked =
        [
            ("Good evening! Let's have a bath.", Place.Bathroom),
            ("Good morning! Put on your clothes.", Place.Bedroom),
            ("Good night! First, brush your teeth.", Place.Bathroom),
            ("Good morning! Get up, Fox!", Place.Bedroom),
            ("Good morning, hair! Comb, comb!", Place.LivingRoom),
            ("Good morning, teeth! Brush, brush!", Place.Bathroom),
            ("Good evening! Noodles for you!", Place.Kitchen),
            ("Wash your face. Then good night!", Place.Bathroom),
            ("In the morning I drink milk.", Place.Kitchen),
            ("Good morning, face! Wash, wash!", Place.Bathroom),
            ("It's evening. Splash! Have a bath!", Place.Bathroom),
        ];
        // The window is above Fox: it shows how late it is.
        Node Rooms(Mood hour) => WithEachQuestion(asked.Select(a => Landscape(new(a.Where, hour), 1.9f, a.Where is Place.Bathroom or Place.Kitchen ? -800 : 330, -60)));
        // As soon as a time is chosen, it's as late as that in the whole room.
        Node evening = Later(Rooms(Mood.Evening)), night = Later(Rooms(Mood.Night));
        // Evening and night take skies 2 and 3, since the morning is 0 and 1, the afternoon, is
        // not on offer here.
        part.topItemsList = [.. new[] { "morning", "evening", "night" }.Select((hour, i) => Group(hour, -130 + i * 372, 283, 356, 240,
            new Shape { Radius = 36, Shadow = 10 },
            RightMark(356, 240),
            SkyAt(i == 0 ? 0 : i + 1, 0, 32, 330, 160),
            Text(hour, 54, 0, -83, 330, 68, weight: 800)).Calls(part.ClickTopItem, i))];
        // Morning needs no such link, because the day rooms are already there. The links point at
        // the same evening and night nodes that go into the scene below.
        part.topItemsList[1]["right"].Add(new ComesAlive { Does = evening, Stays = false });
        part.topItemsList[2]["right"].Add(new ComesAlive { Does = night, Stays = false });
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        return On(Place.Bedroom, WithCounter(Scene(part,
        [
            Scattered.Behind(Rooms(Mood.Day), evening, night),
            .. part.topItemsList,
            waits,
            Group("things", 220, 0, 0, 0, part.bottomItemsList),
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]), part, Page(new Backdrop(Place.Garden, Mood.Night),
            Pic("🌝", 420, 200, 480).Floating(),
            Friend("fox", -300, Pose.WakeUp, 1.4f, -430).Wears(Clothes.Pyjamas),
            Friend("pip", 640, Pose.Laugh, 1.1f, -400, wears: "nightcap")))
            .Ends("fox", "Good morning, sun! Oh! It's the moon!")).Bare();
    }
}
