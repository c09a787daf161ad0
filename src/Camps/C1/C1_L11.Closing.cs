using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox does what belongs to the time of the day, as well as he can while he is asleep.
public sealed partial class C1_L11
{
    const float Feet = -235;

    static Node Habit(Sprite thing, params IEnumerable<IPiece?> does) => Playing(thing.Name, 0, 0, 430, 440, Pic(thing, 0, -50, 350), does);

    static Node SleepyFox(Pose pose, Sprite? holds = null, float y = Feet) => Friend("fox", 0, pose, .8f, y, holds).Wears(Clothes.Pyjamas);

    public Node V8()
    {
        var part = new C1_L11_V8();
        Node[] habits =
        [
            Habit("🧼", C1_L09.WashesItsFace(SleepyFox(Pose.Drink, "🧼").Feels(Feeling.Tired))),
            Habit("🪥", SleepyFox(Pose.BrushTeeth).Feels(Feeling.Asleep)),
            Habit("⏰", SleepyFox(Pose.Ears).Feels(Feeling.Surprised), Pic("⏰", 190, 30, 190).Trembles()),
            Habit("🛁", Pic(Role.Of("fox").Head, 0, 30, 250).Moves(0, 80, .1f, .3f), Pic("🛁", 0, -60, 430), Pic("🫧", 130, 150, 190).Comes(.2f)),
            // His nose is in them again.
            Habit("🍜", SleepyFox(Pose.Stand).Feels(Feeling.Asleep).Moves(0, Feet - 60, .2f, .4f), Pic("🍜", 0, -110, 300).Floating(), Pic("💤", 190, 130, 120).Comes(.6f)),
            Habit("👕", Friend("fox", 0, Pose.Cheer, .8f, Feet, wears: "nightcap").PutsOn("👕").Feels(Feeling.Asleep)),
            Habit("🪮", SleepyFox(Pose.Comb).Feels(Feeling.Asleep)),
            Habit("🥛", SleepyFox(Pose.Hold, "glass of milk").WithMoustache().Feels(Feeling.Tired)),
        ];
        foreach (var (i, habit) in habits.Index())
        {
            habit.Calls(part.ClickItem, i);
            habit.Zoom = 1.35f;
        }
        // Outside it is as late as is said.
        (string Line, Place Where, Mood Hour)[] asked =
        [
            ("Good morning! Put on your clothes.", Place.Bedroom, Mood.Day),
            ("Good night! First, brush your teeth.", Place.Bathroom, Mood.Night),
            ("Good morning! Get up, Fox!", Place.Bedroom, Mood.Day),
            ("Good morning, hair! Comb, comb!", Place.LivingRoom, Mood.Day),
            ("Good morning, teeth! Brush, brush!", Place.Bathroom, Mood.Day),
            ("Good evening! Noodles for you!", Place.Kitchen, Mood.Evening),
            ("Wash your face. Then good night!", Place.Bathroom, Mood.Night),
            ("In the morning I drink milk.", Place.Kitchen, Mood.Day),
            ("Good morning, face! Wash, wash!", Place.Bathroom, Mood.Day),
            ("It's evening. Splash! Have a bath!", Place.Bathroom, Mood.Evening),
        ];
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        return On(Place.Bedroom, WithCounter(Scene(part,
        [
            .. habits,
            Scattered.Behind(WithEachQuestion(asked.Select((a, i) => AsOne(
                Landscape(new(a.Where, a.Hour), 1.3f, 0, 40),
                Box(0, 405, 400, 250, 24, "#FFFFFF", "#DCE6F2"),
                Sky(a.Hour == Mood.Day ? 0 : a.Hour == Mood.Evening ? 2 : 3, 0, 405, 360, 210))))),
            part.wrongSign = WrongSign(150),
        ]), part, Page(new Backdrop(Place.Garden, Mood.Night),
            Pic("🌝", 420, 200, 480).Floating(),
            Friend("fox", -300, Pose.WakeUp, 1.4f, -430).Wears(Clothes.Pyjamas),
            Friend("pip", 640, Pose.Laugh, 1.1f, -400, wears: "nightcap")))
            .Ends("fox", "Good morning, sun! Oh! It's the moon!")).Bare();
    }
}
