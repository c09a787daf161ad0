/*
 * Builds three activities of a lesson about jobs: a wall of photos with a before and an after, a
 * drag game that brings workers to their places, and a set of spoken riddles. V4 is driven by one
 * table, and the order of its rows ties together cards, places, questions, close-up pages and the
 * index arithmetic in C6_L03_V4. V5 describes each riddle as a scene of named spots, and the
 * answer is the name of one of them. In the scenes a piece listed later is drawn in front of the
 * earlier ones, so the order of arguments matters.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.Jobs;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody is seen where the work is.
public sealed partial class C6_L03
{
    /// <summary>
    /// Each photo is a triple: a first view, the sentence, and a second view that shows what the
    /// sentence tells, so the three must be changed together. Where things move, the numbers carry
    /// the joke: the car rolls from -60 to -420 while the mechanic runs from 700 to 480 in the same
    /// 1.6 seconds, so the gap grows from 760 to 900 and he can't catch it. The bricks are reversed
    /// before they get their delays, so the last position from InRows comes at 0 and the first one
    /// at 11 * .12 = 1.32 seconds.
    /// </summary>
    public Node V2() => PhotoWall("panda", Place.LivingRoom, Words,
        (View(new(Place.Street), 1.4f, 0, 20,
            Friend("mum", -520, Pose.Wave, 1f, -440, wears: "police cap"), Friend("dad", 20, Pose.Wave, 1f, -440, wears: "hard hat"), Friend("pip", 520, Pose.Cheer, 1.1f, -430, wears: "🎩")),
            "Oh, the wind! Who has which job now?", View(new(Place.Street), 1.4f, 0, 20,
                Friend("mum", -520, Pose.Head, 1, -440, wears: "🎩").Feels(Feeling.Surprised), Friend("dad", 20, Pose.Shrug, 1.05f, -440, wears: "police cap"),
                Friend("pip", 520, Pose.Cheer, 1.1f, -430, wears: "hard hat"), Pic("💨", -300, 330, 260).Floating().Moves(600, 330, .2f, 1.5f))),
        (View(new(Place.Street), 1.4f, 200, 20,
            Pic("🪜", 330, -70, 860).Floating(), Pic("🐈", 330, 200, 260).Floating().Moves(300, -40, .4f, .8f),
            Friend(Firefighter, -250, Pose.Hold, 1.12f, -460, "🧯"), Pic("💦", 40, -40, 300).Floating().Comes(.4f)),
            "Stop, cat! The fire is out, and she's wet!", View(new(Place.Street, Mood.Evening), 1.4f, 200, 20,
                Friend(Firefighter, -360, Pose.Shoulders, 1.15f, -440).Feels(Feeling.Surprised), Friend("🐈", 460, Pose.Hold, 1.4f, -430, "🧯"), Pic("💦", -60, 130, 400).Floating().Comes(.3f), Pic("💦", -600, 260, 300).Floating().Comes(.7f))),
        (View(new(Place.Street), 1.4f, -200, 20,
            Friend(Officer, 60, Pose.Refuse, 1.08f, -450),
            AsOne(Enumerable.Range(0, 5).Select(i => Pic("🐥", -1100 - i * 190, -290, 210).Moves(-160 - i * 180, -290, .1f, 1.4f)))),
            "Wait, elephant! The snail is on the road.", View(new(Place.Street), 1.4f, -200, 20,
                Friend(Officer, -560, Pose.Refuse, 1.15f, -440).FacingRight(), Friend("🐘", 480, Pose.Stand, 1.5f, -430), Friend("snail", -160, Pose.Stand, .8f, -440).FacingRight().Moves(100, -440, .2f, 2))),
        (View(new(Place.Hills), 1.4f, 0, 20,
            Flat("post", -330, -40, 60, 820, "#FFC83D", 16), Flat("post", 570, -40, 60, 820, "#FFC83D", 16), Flat("lift", 120, 20, 940, 44, "#8D97AB", 16),
            Pic("🚗", 120, 230, 760).Floating().Bobs(0, 20, .5f).Bobs(0, 14, 1.1f), Friend(Mechanic, 60, Pose.PointUp, .72f, -440), Pic("🔧", 330, -330, 230), Pic("💧", 110, -20, 80).Floating().Moves(110, -100, .3f, .6f)),
            "It runs again. Stop! It runs without him!", View(new(Place.Hills), 1.4f, 0, 20,
                Pic("🚗", -60, -180, 800).Floating().Moves(-420, -180, .3f, 1.6f), Pic("💨", 330, -250, 260).Floating().Mirrored().Comes(.4f), Friend(Mechanic, 700, Pose.Run, 1.25f, -450).Feels(Feeling.Surprised).Moves(480, -450, .3f, 1.6f))),
        (View(new(Place.Hills), 1.4f, 200, 20,
        [
            Friend(Builder, -400, Pose.Carry, 1.12f, -460, Brick),
            .. InRows(12, 4, 230, 190, 320, -130).Reverse().Select((at, i) => Pic("🧱", at.X, at.Y, 240).Floating().Comes(i * .12f)),
        ]),
            "The wall is ready. But where's the door?", View(new(Place.Hills, Mood.Evening), 1.4f, 200, 20,
                [Friend(Builder, 0, Pose.Head, 1.1f, -290).Floating().Feels(Feeling.Surprised), .. InRows(24, 8, 230, 150, 0, -290).Reverse().Select(at => Pic("🧱", at.X, at.Y, 240).Floating())])),
        (View(new(Place.Restaurant), 1.4f, 100, 20,
            Friend(Waiter, -60, Pose.Carry, 1.25f, -450, "🍽️"), Pic("soup", -100, -60, 380).Floating(),
            Friend("snail", -900, size: .9f, y: -430).FacingRight().Moves(560, -430, .1f, 2)),
            "The snail brings the soup. Oh, it's cold!", View(new(Place.Restaurant), 1.5f, 100, 20,
                AsOne(Friend("snail", 0, Pose.Stand, 1.6f, -430).FacingRight().Feels(Feeling.Proud), Pic("soup", -100, 70, 330).Floating()).Moves(160, 0, .2f, 2), Friend(Waiter, -640, Pose.Clap, 1.2f, -440).FacingRight())));

    // Somebody is brought where the work is.
    public Node V4()
    {
        (string Who, Sprite Face, string Place, Sprite Picture, Node Works, string Line, string Reply)[] jobs =
        [
            ("firefighter", Firefighter, "fire engine", "🚒", Friend(Firefighter, 230, Pose.Cheer, .85f, -330),
                "The firefighter is looking for her red engine.", "Up she climbs. Ding, ding, ding!"),
            ("mechanic", Mechanic, "garage", "garage", AsOne(Friend(Mechanic, 260, Pose.Hold, .85f, -330, "oil-can"), Pic("🎵", -90, 260, 170)),
                "The mechanic hears a car. It coughs!", "He gives it some oil, and it feels good."),
            ("builder", Builder, "new house", "half a house", AsOne(Friend(Builder, 270, Pose.Carry, .85f, -330, Brick), AsOne(InRows(6, 3, 150, 120, -50, 170).Select((at, i) => Pic("🧱", at.X, at.Y, 170).Comes(i * .1f)))),
                "The builder needs his new house.", "One more wall, and then the roof."),
            ("police officer", Officer, "traffic light", "traffic light red", AsOne([Friend(Officer, 230, Pose.Refuse, .85f, -330), .. Enumerable.Range(0, 5).Select(i => Pic("🦆", 500 - i * 170, -300, 170).Moves(330 - i * 170, -300, .2f, 2))]),
                "The police officer goes to the busy road.", "Cars stop, and ten ducks walk across."),
            ("waiter", Waiter, "restaurant", "restaurant", AsOne(Friend(Waiter, 250, Pose.Bow, .85f, -330), Pic("soup", 30, -130, 210)),
                "Plates, glasses, hungry people! Bring the waiter.", "He bows, and the soup stays in the bowl."),
            ("doctor", "👨🏻‍⚕️", "hospital", Hospital, AsOne(Friend("👨🏻‍⚕️", 260, Pose.Hold, .85f, -330, "🩺"), Friend("bear", -190, Pose.Sneeze, .6f, -330)),
                "The doctor puts on his white coat.", "Good morning! Who has a cough?"),
            ("teacher", "👩🏻‍🏫", "school", School, AsOne(Friend("👩🏻‍🏫", 260, Pose.Hold, .85f, -330, "🍎"), Friend("mouse", -200, Pose.Cheer, .6f, -330)),
                "Twenty children are waiting for their teacher.", "They have an apple for her."),
            ("farmer", "👨🏻‍🌾", "barn", "barn", AsOne(Friend("👨🏻‍🌾", 260, Pose.Hold, .85f, -330, "🪣"), Friend("🐄", -200, Pose.Cheer, .7f, -330)),
                "The cows call the farmer.", "Moo! That means \"Breakfast, please!\""),
        ];
        // The part is filled field by field below and only then handed to Scene. The lists run
        // parallel to jobs, so a row's index means the same job in all of them.
        var part = new C6_L03_V4 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        var places = jobs.Select((j, i) => Group(j.Place,
            i % 2 * 930 - 470, 150, 880, 640, new Shape { Color = Color.Clear },
            Pic(j.Picture, -70, 0, 660),
            Later(Group("right", 0, 0, 880, 640, new PopUp(), j.Works)),
            WrongSign(200))).ToArray();
        // The even rows stand at -470 and the odd ones at 460 (i % 2 * 930 - 470). At 880 wide
        // they reach from -910 to -30 and from 20 to 900, so two fit side by side with a gap of
        // 50. The inner group must keep the name "right", because C6_L03_V4 looks it up by that
        // name.
        part.slotItemList = places;
        // A slot is known by the name of its place, which is also the name of its node in places.
        // The reply is given twice, as text and as speech made from the same string, so the two
        // can't drift apart.
        part.slotItems = [.. jobs.Select(j => new Card { _identifier = j.Place, _rightdescription = j.Reply, _rightaudio = Spoken(j.Reply) })];
        // A card is known by the job's name, the first half of the answer that is built for the
        // question.
        part.dragItems = [.. jobs.Select(j => new Card { _identifier = j.Who, _sprite = AtHand(j.Who, j.Face) })];
        // These are the nodes that People picks from by index, so this list has to be set before
        // People is called at the end. AtHand returns the same name here as for the card above, so
        // both show the same picture.
        part.dragItemList = [.. jobs.Select(j => DragCard(j.Who, 290, 250, AtHand(j.Who, j.Face)))];
        // The answer joins the two identifiers with a comma and no space, as in "firefighter,fire
        // engine". It must match the card and the slot letter for letter, so a job or place is
        // renamed in the table and not here.
        part.problems = [.. jobs.Select(j => Ask(j.Line, $"{j.Who},{j.Place}"))];
        // Nobody stands below their own place.
        Node People(string name, params int[] order) => Group(name, 0, -262, 0, 0, order.Select((job, i) => Home(part.dragItemList[job], (i - 1.5f) * 350)));
        // One backdrop for each two rows of jobs: the street for rows 0 and 1, the hills for 2 and
        // 3, the park for 4 and 5, the farm for 6 and 7. Two more jobs need one more backdrop
        // here, and a backdrop without its two places would make the range over places throw.
        Backdrop[] where = [new(Place.Street), new(Place.Hills), new(Place.Park), new(Place.Farm)];
        // Whoever is at work is seen from near for a moment.
        static Node Now(Place place, Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.5f, x, 40, with);
        // Puts a worker on the ground of a close-up, at -430. The firefighter's page calls Friend
        // directly instead, because she waves from up in her engine, at -60.
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        // One close-up for each job, in the order of the table, since SeenThen gets this array
        // next to places. The pictures keep to the replies: ten ducks cross for the police
        // officer, ending between -380 and 565 (-380 + 9 * 105), and the builder's roof comes down
        // from 330 to -40 onto his wall. The teacher's apples are piled in rows of 7, 6, 5 and 4,
        // which makes 22.
        Node[] pages =
        [
            Now(Place.Street, Mood.Evening, 0, Friend(Firefighter, 150, Pose.Wave, .8f, -60).Floating().Meant(), Pic("🚒", 0, -150, 960), Pic("🔔", -620, 280, 260).Floating().Wobbles(20, .1f).Wobbles(20, .7f)),
            Now(Place.Street, Mood.Day, 200, Who(Mechanic, -500, Pose.Hold, 1.2f, "oil-can").FacingRight(), Pic("🚗", 280, -110, 900).Bobs(0, 50, .2f).Bobs(0, 50, .9f), Pic("🎶", 420, 330, 260).Floating().Comes(.3f)),
            Now(Place.Hills, Mood.Evening, -200, AsOne(InRows(8, 4, 230, 190, 330, -260).Select(at => Pic("🧱", at.X, at.Y, 250).Floating())),
                Who(Builder, -430, Pose.Carry, 1.1f, Brick), Cut("M -520 0 L 0 -240 L 520 0 Z", 12, "#F0525A", "#C93A45").At(330, 330).Moves(330, -40, .1f, 1)),
            Now(Place.Street, Mood.Day, 0, Who(Officer, -600, Pose.Refuse, 1.15f), Pic("🚗", 700, -60, 520).Floating(),
                AsOne(Enumerable.Range(0, 10).Select(i => Pic("🦆", 900 + i * 130, -340 + i % 2 * 60, 210).Floating().Moves(-380 + i * 105, -340 + i % 2 * 60, 0, 1.5f)))),
            Now(Place.Restaurant, Mood.Day, 200, Who(Waiter, -60, Pose.Bow, 1.5f), Pic("soup", -160, 130, 420).Floating().Wobbles(5, .3f), Friend("snail", 640, size: 1.2f, y: -430).Feels(Feeling.Surprised)),
            Now(Place.Hospital, Mood.Day, -200, Who("👨🏻‍⚕️", -620, Pose.Mouth, 1.1f).Feels(Feeling.Surprised), Who("bear", -130, Pose.Sneeze), Who("fox", 300, Pose.Sneeze), Who("pip", 700, Pose.Sneeze, 1.15f)),
            Now(Place.Classroom, Mood.Day, 0, Who("👩🏻‍🏫", -480, Pose.Mouth, 1.2f).Feels(Feeling.Happy), Table(330, -430, 1000, 230),
                AsOne(from row in Enumerable.Range(0, 4) from x in SideBySide(7 - row, 130) select Pic("🍎", 330 + x, -130 + row * 100, 170).Floating())),
            Now(Place.Farm, Mood.Day, 200, Who("👨🏻‍🌾", -600, Pose.Carry, 1.1f, "🪣"), Friend("🐄", 30, Pose.Hold, 1.35f, -430, "🥄").Feels(Feeling.Hungry), Table(560, -430, 560, 250), Pic("🥣", 560, -60, 330).Floating()),
        ];
        // Page i takes the places from i * 2 up to, but not including, i * 2 + 2, so page 3 takes
        // 6 and 7. That fits asked / 2 in C6_L03_V4, and the two rows of people, jobs 0 to 3 and 4
        // to 7, fit asked / 4. The order inside a row may be changed freely, but a job moved to
        // the other row would be missing when its question comes. The names "content", "panel" and
        // "people" are looked up by the script.
        return On(Place.Street, Scene(part,
            Group("content", 0, 0, World.Width, World.Height,
                Group("panel", 0, 0, World.Width, World.Height, where.Select((place, i) => i == 0 ? Page(place, places[..2]) : Later(Page(place, places[(i * 2)..(i * 2 + 2)])))),
                Group("people", 0, 0, World.Width, World.Height, People("townspeople", 1, 3, 0, 2), Later(People("villagers", 6, 4, 7, 5)))),
            SeenThen(places, pages)));
    }

    // From the belt up, and with something of the job.
    static Sprite AtHand(string job, Sprite who)
    {
        // The farmer has no arm of his own and gets the chicken from the last one. A new job that
        // isn't listed here would get the chicken, too.
        Sprite tool = job switch { "firefighter" => "🧯", "mechanic" => "🔧", "builder" => Brick, "police officer" => "📻", "waiter" => "soup", "doctor" => "🩺", "teacher" => "📖", _ => "🐔" };
        // The name is made from the job alone, so two rows with the same job would share one
        // picture.
        var name = $"{job} with a tool";
        // The square reaches from -300 to 300, and the figure's feet are at -650, so the mask cuts
        // off the legs. The tool comes after the figure and lies in front of it, in the lower
        // right corner.
        Sprite.Paint(name, () => [Group("half", 0, 0, 600, 600, new Mask { Radius = 40 }, Friend(who.Name, 0, Pose.Stand, 1.3f, -650), Pic(tool, 150, -190, 230).Floating())]);
        // The caller gets the name turned into a Sprite, not the drawing, which is found under
        // that name.
        return name;
    }

    // One riddle, one street corner, and three who could have said it.
    public Node V5()
    {
        // Somebody who is not the answer: standing at first, and shrugging in the second picture.
        // Of finds the figure for the job's name, so the name has to be one that it knows.
        static Node Other(string job, float x) => Spot(job, x, -80, 330, 680, Friend(Of(job), x, Pose.Stand, 1, -420), Friend(Of(job), x, Pose.Shrug, 1, -420));
        // The one who is the answer, with a wider spot than the others and two pictures handed in
        // by the caller. Here x moves only the spot. The figures carry their own x in each call,
        // so both have to be changed together, as with the mechanic's 20.
        static Node Says(string job, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(job, x, -60, 480, 720, waits, found);
        // The second text of each riddle must equal the name of one spot in its scene. Mostly that
        // is a person, but for "job" it is the box itself: the hats fly out of it from 150, 130 to
        // the mouse, the owl and the fox. What should stay in sight after the answer is listed
        // again among the found pieces, like the traffic light and the cottage. In the builder's
        // night the dark sheet comes first there, so that house, sleeper and moon are drawn over
        // it.
        return By(new C6_L03_V5_quiz(), () => AskOnPages(Place.Playground, "jun",
            new("I have oil on my nose and a wheel in my hand.", "mechanic", View(new(Place.Street), 1.4f, 200, 40,
                Other("waiter", -620),
                Other("firefighter", 740),
                Says("mechanic", 20, Oily(Friend(Mechanic, 20, Pose.Hold, 1.3f, -460, Tyre)),
                    Friend("bear", 390, Pose.Drive, .8f, -450).Feels(Feeling.Happy), Oily(Friend(Mechanic, 20, Pose.Cheer, 1.3f, -460)))), "He is a mechanic. The wheel is for Bear."),
            new("Would anybody like more bread?", "waiter", View(new(Place.Restaurant), 1.4f, -200, 40,
                Other("builder", -620),
                Says("waiter", 60, Friend(Waiter, 60, Pose.Hold, 1.3f, -460, "🍞"),
                    Friend(Waiter, 60, Pose.Bow, 1.3f, -460), Friend("bear", 420, Pose.Eat, 1, -430, "🍞").Feels(Feeling.Yummy), Pic("🍞", 330, 330, 170).Floating().Comes(.4f), Pic("🍞", 560, 380, 170).Floating().Comes(.7f)),
                Other("police officer", 780)), "He is a waiter, and he likes hungry bears."),
            new("Hats on! We all need one of these to earn money.", "job", View(new(Place.Room), 1.3f, 0, 40,
                Friend("mouse", -660, Pose.Beg, 1.1f, -430), Friend("owl", -300, Pose.Beg, 1, -430),
                Spot("job", 150, 130, 640, 520, Pic("job", 150, 130, 640).Floating(),
                    Pic("fire-helmet", 150, 130, 230).Floating().Moves(-655, 60, .1f, .6f), Pic("cooks-hat", 150, 130, 230).Floating().Moves(-300, 110, .3f, .6f),
                    Pic("peaked-cap", 150, 130, 230).Floating().Moves(150, 60, .5f, .5f), Friend("fox", 150, Pose.Cheer, 1, -430)),
                Other("waiter", 740)), "What a lot of jobs!"),
            new("My house has no windows yet.", "builder", View(new(Place.Hills), 1.4f, 200, 40,
                Other("mechanic", -700),
                Says("builder", -230, AsOne(NoWindows(260), Friend(Builder, -230, Pose.Hold, 1.2f, -440, Brick)),
                    Box(0, 0, 1960, 1100, 0, "#1B245070"), NoWindows(260), Friend(Builder, -20, Pose.Sleep, 1.1f, -430), Pic("🌙", 560, 400, 200).Floating().Comes(.1f), Pic("💤", -90, 160, 190).Floating().Comes(.4f)),
                Other("police officer", 790)), "He is a builder. He sleeps under the stars."),
            new("Red light! Please wait, Fox.", "police officer", View(new(Place.Street), 1.3f, -260, 40,
                Other("waiter", -680),
                Says("police officer", -120, AsOne(Pic("traffic light red", 190, 30, 620).Floating(), Friend(Officer, -120, Pose.Refuse, 1.2f, -440), Friend("fox", 480, Pose.Skate, .9f, -430)),
                    Pic("traffic light red", 190, 30, 620).Floating(), Friend(Officer, -120, Pose.Refuse, 1.2f, -440), Friend("fox", 480, Pose.SitOnTheGround, .9f, -430).Feels(Feeling.Bored),
                    AsOne(Enumerable.Range(0, 4).Select(i => Pic("🦆", -900 - i * 150, -390, 150).Moves(480 - i * 170, -400, .1f, 2)))),
                Other("builder", 810)), "She is a police officer, and Fox waits."),
            new("There is a cat on the roof, and I have a ladder.", "firefighter", View(new(Place.Garden), 1.3f, 200, 40,
                Other("mechanic", -700),
                Says("firefighter", -270, AsOne(Near("cottage", 270, 0, 1000), Pic("🐈", 160, 390, 200).Floating(), Pic("🪜", -30, -130, 600).Floating(), Friend(Firefighter, -290, Pose.Wave, 1.15f, -440)),
                    Near("cottage", 270, 0, 1000), Pic("🪜", -30, -130, 600).Floating(), Friend(Firefighter, -290, Pose.Hold, 1.15f, -440), Pic("🐈", 160, 390, 240).Floating().Moves(-290, -130, .1f, .8f), Pic("❤️", -60, 260, 150).Floating().Comes(.9f)),
                Other("waiter", 800)), "She is a firefighter. The cat says thank you.")));

        // The smear has no place or size of its own, only zeros: the numbers given to OnFace put
        // it on the face. So the same call serves the mechanic in both poses.
        static Node Oily(Node who) => who.OnFace(Pic("smear of oil", 0, 0, 0), .12f, .36f);
        // The two dark boxes cover the windows of the picture. Their offsets from x, -143 and 147,
        // let them move with the house: at 260 they are at 117 and 407. They fit only a picture of
        // size 640 at height -130, so a change to either needs new numbers for the boxes.
        static Node NoWindows(float x) => AsOne(Pic("half a house", x, -130, 640).Floating(), Box(x - 143, -267, 92, 96, 8, "#5B2E20"), Box(x + 147, -267, 92, 96, 8, "#5B2E20"));
    }
}
