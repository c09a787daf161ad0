/*
 * A game in two choices: a window with the time of the day, and a thing that belongs to the
 * question. V8 makes eight things, each with a large scene of sleepy Fox inside, three windows and
 * eleven questions with a room for each. The rooms exist three times, by day, in the evening and
 * at night, and the right window brings the fitting one to life. Things and windows must all be
 * there before the last loop, which tells each large scene what else is in the room.
 */
namespace Kestova.Camps;

// Fox does what belongs to the time of the day, as well as he can while he is asleep.
public sealed partial class C1_L11
{
    /// <summary>
    /// The clock keeps its name but shows the picture AtSeven. AloneInTheRoom goes into the large
    /// scene with its Others still unset; V8 fills them in at the end.
    /// </summary>
    static Node Habit(Sprite thing, params IEnumerable<IPiece?> does) => Playing(thing.Name, 0, -50, 390, 440, Pic(thing.Name == "⏰" ? AtSeven : thing, 0, -130, 360), Group("large", 0, 0, 0, 0, [new AloneInTheRoom(), .. does]));

    static Node SleepyFox(Pose pose, Sprite? holds = null, float y = -450) => Friend("fox", -60, pose, 1.25f, y, holds).Wears(Clothes.Pyjamas);

    public Node V8()
    {
        var part = new C1_L11_V8 { isTutorial = true };
        // The place in this list is the number that a click reports, so a new order changes the
        // answers. Eleven questions ask for eight things: soap, toothbrush and bath come twice.
        part.bottomItemsList =
        [
            Habit("🧼", C1_L09.WashesItsFace(SleepyFox(Pose.Drink, "🧼").Feels(Feeling.Tired)), Pic("🫧", 460, 60, 330).Moves(460, 200, .1f, 1.4f)),
            Habit("🪥", SleepyFox(Pose.BrushTeeth).Feels(Feeling.Asleep), Pic("💤", 330, 260, 260)),
            Habit("⏰", SleepyFox(Pose.Ears).Feels(Feeling.Surprised), Pic(AtSeven, 480, -130, 560).Trembles()),
            Habit("🛁", Bath(0, -210, 1400, SleepyFox(Pose.Sleep, y: -420).Wears(Clothes.Bathing).Does(Pose.Cheer, .1f).Feels(Feeling.Asleep), Pic("heap of foam", -60, -170, 560),
                    Pic("rubber-duck", 400, -20, 260))),
            // His nose is in them again.
            Habit("🍜", SleepyFox(Pose.Stand, y: -480).Feels(Feeling.Asleep).Moves(-60, -600, .2f, .4f), Scenic.Plank(0, -450, 1960, 330), Pic("🍜", -60, -190, 470).Floating(), Pic("💤", 330, 230, 260).Comes(.6f)),
            Habit("👕", Friend("fox", -60, Pose.Cheer, 1.25f, -450, wears: "nightcap").PutsOn("👕").Feels(Feeling.Asleep), Pic("🧦", 480, -230, 300)),
            Habit("🪮", SleepyFox(Pose.Comb).Feels(Feeling.Asleep), Pic("✨", 330, 260, 260)),
            Habit("glass of milk", SleepyFox(Pose.Hold, "glass of milk").WithMoustache().Feels(Feeling.Tired), Friend("🐄", 600, Pose.Cheer, .9f, -400)),
        ];
        // He waits beside his things, and goes to the one that is right.
        var waits = Friend("fox", -700, Pose.Stand, 1.1f, -430).Wears(Clothes.Pyjamas).Feels(Feeling.Tired);
        foreach (var (i, habit) in part.bottomItemsList.Index()) habit.Calls(part.ClickBottomItem, i);
        (string Line, Place Where)[] asked =
        [
            ("Good evening! Let's have a bath.", Place.Bathroom),
            ("Good morning! Put on your clothes.", Place.Bedroom),
            ("Good night! First, brush your teeth.", Place.Bathroom),
            ("<by=pip>Good morning! Get up, Fox!", Place.Bedroom),
            ("Good morning, hair! Comb, comb!", Place.LivingRoom),
            ("Good morning, teeth! Brush, brush!", Place.Bathroom),
            ("Good evening! Noodles for you!", Place.Kitchen),
            ("Wash your face. Then good night!", Place.Bathroom),
            ("In the morning I drink milk.", Place.Kitchen),
            ("Good morning, face! Wash, wash!", Place.Bathroom),
            ("It's evening. Splash! Have a bath!", Place.Bathroom),
        ];
        // Makes one room for each question, in the order of the questions, all at the same hour.
        // It needs asked to be filled first and is called once for each of the three moods.
        Node Rooms(Mood hour) => WithEachQuestion(asked.Select(a => Landscape(new(a.Where, hour) { Without = Furnishing.Window }, 1.25f, -60, 60)));
        // As soon as a time is chosen, it's as late as that in the whole room.
        Node evening = Later(Rooms(Mood.Evening)), night = Later(Rooms(Mood.Night));
        // Each window shows another time.
        part.topItemsList = [.. new[] { "morning", "evening", "night" }.Select((hour, i) => Group(hour, -190 + i * 440, 235, 410, 320,
            new Shape { Color = Color.White, Bottom = "#EAD9BE", Radius = 30, Shadow = 10 },
            RightMark(410, 320),
            SkyAt(i == 0 ? 0 : i + 1, 0, 36, 370, 216),
            Scenic.Plank(0, -112, 440, 76, "#FFF4E4"),
            Text(hour, 54, 0, -110, 370, 76, weight: 800)).Calls(part.ClickTopItem, i))];
        // Window 1 is the evening and 2 the night, while SkyAt also counts the afternoon, so they
        // show skies 2 and 3. The morning needs nothing here, as the room by day is there from the
        // start. The nodes woken must be the very ones laid in the scene below.
        part.topItemsList[1]["right"].Add(new ComesAlive { Does = evening, Stays = false });
        part.topItemsList[2]["right"].Add(new ComesAlive { Does = night, Stays = false });
        // Same order as the rooms, and the turns below hold eleven entries, one for each question.
        // Their from and step repeat the -190 and 440 by which the windows were placed: x is -190,
        // 250 and 690.
        part.problems = [.. asked.Select(a => Ask(a.Line))];
        // They hang in another order each time.
        var turns = new AFewAtATime { things = part.topItemsList, now = ["0,1,2", "1,2,0", "2,0,1", "2,0,1", "0,2,1", "1,2,0", "2,0,1", "0,2,1", "0,1,2", "2,0,1", "1,0,2"], from = -190, step = 440 };
        // Each thing gets the waiting fox, the three windows and the seven other things, eleven in
        // all. It leaves itself out, since its large scene is inside it.
        foreach (var (i, habit) in part.bottomItemsList.Index())
            habit["found"].Below<AloneInTheRoom>()!.Others = [waits, .. part.topItemsList, .. part.bottomItemsList.Where((_, other) => other != i)];
        // The three sets of rooms lie at the back, then windows, fox and things, with the sign and
        // the finger in front. The garden page is for the end, where Fox takes the moon for the
        // sun.
        return On(Place.Bedroom, WithCounter(Scene(part,
        [
            AnswersInPictures.Behind(Rooms(Mood.Day), evening, night),
            Group("windows", 0, 0, 0, 0, [turns, .. part.topItemsList]),
            waits,
            Group("things", 220, 0, 0, 0, part.bottomItemsList),
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]), part, Page(Place.Garden, Mood.Night,
            Pic("🌝", 420, 200, 480),
            Friend("fox", -300, Pose.WakeUp, 1.4f, -430).Wears(Clothes.Pyjamas),
            Friend("pip", 640, Pose.Laugh, 1.1f, -400, wears: "nightcap")))
            .Ends("fox", "Good morning, sun! Oh! It's the moon!")).Bare();
    }
}
