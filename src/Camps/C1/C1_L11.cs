/*
 * Builds two parts of a lesson on the times of day, besides its cover, places, words and phrases.
 * V1 is a story of seven spoken lines and seven pages in the same order, some of them made with
 * Turning so that one picture gives way to another. V7 is a sorting game in which twelve habits go
 * to four railway wagons, three to each time of the day. Both make a part object, fill its lists
 * and hand the nodes to Scene, so the position in a list is what ties a line to its picture.
 */
namespace Kestova.Camps;

/// <summary>Good morning, good night: what we do when.</summary>
public sealed partial class C1_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Good morning, good night", "🌙");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Paper,
        Place.Park,
        Place.Meadow,
        Place.Paper,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// The painted clock goes by this text, so whoever wants the picture has to ask for exactly
    /// this name.
    /// </summary>
    const string AtSeven = "alarm clock at seven";

    /// <summary>
    /// A module initializer is run by the runtime before other code of the module, so the clock has
    /// its name before a lesson can ask for it. The language wants it static, without parameters
    /// and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheClock() => Sprite.Paint(AtSeven, 512, canvas =>
    {
        // The order counts: the white disc hides the emoji's own face, and the hands must come
        // after the disc or it would hide them too. The disc has a radius of 118 round (256, 276).
        // Its arc ends .1 beside its start, because an arc that ends just where it starts draws
        // nothing. Both hands begin at that centre: the long one goes straight up to twelve, the
        // short one 32 to the left and 56 down, about 210 degrees clockwise, which is seven.
        Drawn.Put(canvas, "⏰", 0, 0, 512);
        Drawn.Fill(canvas, "M 256 158 a 118 118 0 1 0 .1 0 Z", "#FFFFFF", "#E9E4F4");
        Drawn.Line(canvas, "M 256 276 V 190", "#2B2640", 20);
        Drawn.Line(canvas, "M 256 276 L 224 332", "#2B2640", 24);
    });

    const string Good = "👍", Bad = "👎";

    public override Word[] Words =>
    [
        new("morning", "🌅"),
        new("afternoon", "🌞"),
        new("evening", "🌇"),
        new("night", "🌙"),
        new("good", Good),
        new("bad", Bad),
        new("sleep", Doing("bear", Pose.SleepInBed)),
    ];

    public override Phrase[] Phrases => ["Good morning! How are you?", ("I'm fine.", "😊"), ("In the morning I wash my face.", "doing/jun/Wash"), "Good night!"];

    // A picture that becomes another one.
    static Node Turning(Node before, Node after, params IEnumerable<IPiece?> with) => new Node("page") { With = { before, Later(after), with } }.Fill();

    /// <summary>
    /// Line n belongs to page n, so whoever adds, drops or moves a line in Tell has to do the same
    /// with the pages below.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L11_V1();
        Tell(part,
            ("fox", "Good morning! Good morning, sun!"),
            ("pip laughs", "That's the moon, Fox! It's night!"),
            ("fox surprised", "Is it night? Good night, Pip!"),
            ("pip", "Good morning, Fox! How are you?"),
            ("fox", "I'm fine! Good afternoon, Pip!"),
            ("fox tired", "Good evening! It's time for my noodles."),
            ("pip", "Now it's night. Good night, Fox!"));
        // On the fourth page the moon sinks to -900 while the sun climbs from -800 to 230. Both
        // are extra pieces of Turning, which lie above the night and the day picture, so their way
        // isn't cut off when one gives way to the other.
        var scene = Scene(part,
            Meeting(new(Place.Garden, Mood.Night),
                Pic("🌝", 330, 130, 720),
                Friend("fox", -450, Pose.WakeUp, 1.5f, -600).FacingRight().Does(Pose.Bow, 1.8f)),
            Meeting(new(Place.Garden, Mood.Night),
                Pic("🌝", -60, 250, 400),
                Friend("fox", -520, Pose.Stand, 1, -400).Feels(Feeling.Surprised, 1.2f).Looks(8, 5),
                Friend("pip", 470, Pose.PointUp, 1.7f, -680, wears: "nightcap")),
            // He sleeps where he stands, and she holds him.
            Meeting(new(Place.Garden, Mood.Night),
                Pic("🌝", 640, 280, 320),
                Friend("pip", 190, Pose.Stand, 1.6f, -640, wears: "nightcap").Does(Pose.Laugh, 2.6f),
                Friend("fox", -330, Pose.Stand, 1.5f, -640).Feels(Feeling.Surprised).Feels(Feeling.Asleep, 2.2f).Turns(-16, 2.2f, .4f),
                Pic("💤", -480, 310, 200).Comes(2.6f)),
            Turning(Meeting(new(Place.Garden, Mood.Night), Pic("🌝", 330, 270, 320)), Meeting(new(Place.Garden)),
                Pic("🌝", 330, 270, 320).Moves(330, -900, .2f, 1.2f),
                Pic("🌞", 60, -800, 460).Moves(60, 230, .7f, 1.3f),
                Friend("fox", -400, Pose.Sleep, 1.4f, -400).Does(Pose.WakeUp, 2),
                Friend("🐓", 150, Pose.Cheer, 1, -330),
                Friend("pip", 640, Pose.Ears, 1.5f, -620).AtIt().Feels(Feeling.Laughs)),
            Turning(
                Meeting(new(Place.Park), Pic("🌞", -90, 330, 240), Friend("fox", 200, Pose.Hold, 1.4f, -460, "⚽")),
                Meeting(new(Place.Park),
                    Pic("🌞", -90, 330, 240),
                    Pic("⚽", 60, -200, 330),
                    Friend("fox", 250, Pose.Sleep, 1.4f, -140).Floating(),
                    Pic("💤", 560, 190, 190)),
                Friend("pip", -560, Pose.Wave, 1.6f, -640).Looks(8).Feels(Feeling.Surprised, 2.6f)),
            // His nose is in the noodles.
            Meeting(new(Place.Kitchen, Mood.Evening),
                Friend("fox", -200, Pose.Stand, 1.6f, -560).Feels(Feeling.Yummy).Feels(Feeling.Asleep, 2.2f).Moves(-200, -740, 2.2f, .5f),
                Friend("pip", 520, Pose.Eat, 1.3f, -500, "🍜").Does(Pose.Laugh, 3),
                Plank(0, -450, 1960, 360),
                Pic("🍜", -200, -180, 440).Floating()),
            Turning(Page(Place.Bedroom, Mood.Night, Dark(), C1_L09.Sleeper("fox", 60, Color.Blue)),
                Page(Place.Bedroom, Mood.Night, Dark(), C1_L09.Sleeper("fox", 60, Color.Blue), Big("💤", 510, 230, 170)),
                Moon(),
                Friend("pip", 780, Pose.Hold, 1.1f, holds: "📖", wears: "nightcap").Does(Pose.Wave, 2)));
        // The pages are read back from the finished scene, which saves naming each one. Any other
        // node handed to Scene here would end up in itemsList as well.
        part.itemsList = [.. scene.Children];
        return scene;
    }

    // Only the moon shines.
    static Node Dark() => AsOne(Box(0, 0, 1960, 1120, 0, "#12143CB0"), Pic("soft light", -470, 190, 900), Box(-470, 190, 380, 380, 30, "#27306E", "#4A56A8").Edged(24, "#E9D9C0"));

    // It looks in, and closes one eye.
    static Node Moon() => Group("moon", -470, 190, 0, 0,
        Pic("🌝", 0, 0, 190),
        Group("lid", 27, 16, 46, 38, new Shape { Oval = true, Color = "#FFC83A", Touchable = false }).Comes(2.8f));

    /// <summary>
    /// The index of a habit says where and when it belongs: i / 3 is the wagon, from 0 for the
    /// morning to 3 for the night, and i % 3 is the round. Habit 7, the bath, goes to wagon 2 in
    /// round 1. A habit that moves in the list changes its time of day.
    /// </summary>
    public Node V7()
    {
        var part = new C1_L11_V7();
        (string Line, Sprite Picture)[] habits =
        [
            ("<by=fox>I put on a clean T-shirt.", "👕"), ("<by=fox>I get up.", "⏰"), ("Cock-a-doodle-doo! Wake up!", "🐓"),
            ("<by=fox>I play with my ball in the sun.", "⚽"), ("<by=fox>After school I fly my kite.", "🪁"), ("<by=fox>I come home from school.", "🎒"),
            ("<by=fox>The sun goes down. I eat noodles.", "🍜"), ("<by=fox>In the evening I have a bath.", "🛁"), ("The sun is going down. One more book, Grandma!", "📖"),
            ("<by=fox>I sleep.", Doing("fox", Pose.SleepInBed)), ("The stars are in the sky.", "⭐"), ("The owl is awake.", "🦉"),
        ];
        Tell(part, [.. habits.Select(h => h.Line)]);
        part.clipTimeList = Spoken(["In the morning.", "In the afternoon.", "In the evening.", "At night."]);
        // One centre for each wagon, 460 apart. Skies, slots, wagons and the waiting pictures all
        // take their x from here, so they stay in line with each other.
        float[] places = [.. SideBySide(4, 460)];
        // At 424 by 366 a sky is smaller than the wagon's box of 450 by 420, so the wagon shows as
        // a frame around it.
        part.timeList = [.. places.Select((x, i) => SkyAt(i, x, 245, 424, 366))];
        // Beside the sun and the moon.
        static Node Fox(Pose pose, Sprite? holds = null) => Friend("fox", -95, pose, .6f, -84, holds);
        // Entry i is what the wagon shows for habit i, so this list has to keep the order of
        // habits.
        Node[] does =
        [
            Fox(Pose.Cheer).PutsOn("👕"), Fox(Pose.WakeUp).Wears(Clothes.Pyjamas), Friend("🐓", -95, Pose.Cheer, .6f, -72),
            Fox(Pose.Hold, "⚽"), Fox(Pose.Hold, "🪁"), Fox(Pose.Hold, "🎒"),
            Fox(Pose.Eat, "🍜"), AsOne(Pic(Role.Of("fox").Head, -70, 90, 170), Pic("🛁", -70, 20, 280)), Fox(Pose.Read),
            Pic(Doing("fox", Pose.SleepInBed), -40, 40, 310), AsOne(Fox(Pose.PointUp), Pic("⭐", 20, 190, 110)), Friend("owl", -95, Pose.Stand, .56f, -72),
        ];
        // The three slots of a wagon stand at -140, 0 and 140 from its centre, and the picture
        // inside is shifted back by as much. Slot 5 is 140 to the right and its picture 140 to the
        // left, so whatever is placed shows in the middle. That is why the later two of each wagon
        // need an Instead for the picture before them: all three share one spot.
        part.slotList = [.. habits.Select((h, i) => Group($"slot {i}",
            places[i / 3] + (i % 3 - 1) * 140, 150, 140, 190,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Later(Group("placed", (1 - i % 3) * 140, 0, 180, 180, new PopUp(), does[i]))))];
        // One after the other does it there.
        for (var i = 0; i < habits.Length; i++)
            if (i % 3 > 0) part.slotList[i][0].Add(new Instead { of = does[i - 1] });
        // What has been brought stands in the landscape. Four at a time, one for each time of the day.
        part.homes = [.. habits.Select((h, i) => DropQuiz.Lying(h.Picture, i, places[(i / 3 * 3 + i % 3 + 1) % 4], -215, 330))];
        // Habits 0, 3, 6 and 9 stay visible. The place above comes to (i + 1) % 4, which gives
        // them 1, 0, 3 and 2, and no two of one round ever share a place. Different rounds do:
        // habits 0 and 4 both lie at place 1.
        foreach (var later in part.homes.Where((_, i) => i % 3 > 0)) later.Hide();
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.homes[0][0], part.slotList[0]);
        // What comes later lies on top, so the skies must follow the wagons. The sign and the
        // finger are stored in the part while this list is being made, before Scene gets it.
        return Scene(part,
        [
            new Backdrop(Place.Hills),
            Box(0, -34, 1960, 16, 0, "#8A6A5C", "#5E4640"),
            .. places.Select((x, i) => Wagon(x, shutters[i])),
            .. part.timeList,
            .. part.slotList,
            .. part.homes,
            part.wrongSign = WrongSign(200),
            part.arrowTrans = Finger(),
        ]);
    }

    // A whole day goes by train.
    static Node Wagon(float x, Color colour) => AsOne(
        Box(x, 225, 450, 420, 56, colour.Lighter(.15f), colour),
        AsOne(SideBySide(2, 250).Select(wheel => AsOne(Oval(x + wheel, 14, 92, 92, "#5B4A63", "#3A2E45"), Oval(x + wheel, 14, 36, 36, "#FFD35C")))));
}
