/*
 * Builds two activities about jobs, each returned as a finished Node. V4 is a dragging scene: its
 * jobs table holds a person, a place and two lines of speech per row, and the lists of the part,
 * the places and the people are made from it in row order. V5 is a quiz of six riddles, where
 * three Spots stand on a page and a second View follows the answer. AtHand paints the people for
 * V4, while AtWork and Of turn a job's name into a figure for V5. Names tie it all together, so a
 * job must be spelled alike in the table, the riddles and the switches.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.Jobs;

namespace Kestova.Camps;

// Everybody is seen where the work is.
public sealed partial class C6_L03
{
    // Somebody is brought where the work is.
    public Node V4()
    {
        (string Who, Sprite Face, string Place, Sprite Picture, Node Works, string Line, string Reply)[] jobs =
        [
            ("firefighter", Firefighter, "fire engine", "🚒", Pic("🔔", 270, 110, 230).Wobbles(20, .1f).Wobbles(20, .7f),
                "The firefighter is looking for her red engine.", "Up she climbs. Ding, ding, ding!"),
            ("mechanic", Mechanic, "garage", "garage", AsOne(Pic("🎵", 250, 0, 210), Pic("🎶", 290, 200, 230)),
                "The mechanic can hear a car. It's coughing!", "Some oil, and now it feels better."),
            ("builder", Builder, "new house", "half a house", Pic("🏠", -70, 0, 700),
                "The builder is looking for his new house.", "Four walls, and here comes the roof!"),
            ("police officer", Officer, "traffic light", "traffic light red", AsOne(Enumerable.Range(0, 5).Select(i => Pic("🦆", 330 - i * 170, -240, 170))),
                "The police officer is going to the busy road.", "The cars have stopped, and ten ducks are walking across."),
            ("waiter", Waiter, "restaurant", "restaurant", Pic("❤️", 270, 110, 190).Grows(1.3f, .1f, .3f).Grows(1, .5f, .3f),
                "Plates, glasses, hungry people! Bring the waiter.", "He's bowing, and the soup stays in the bowl."),
            ("doctor", "👨🏻‍⚕️", "hospital", Hospital, Friend("bear", 260, Pose.Cheer, .8f, -330),
                "Four people are ill. They need the doctor.", "Good morning! Who has a cough?"),
            ("teacher", "👩🏻‍🏫", "school", School, Friend("mouse", 330, Pose.Hold, .62f, -235, "🍎"),
                "Twenty children are waiting for their teacher.", "Each of them has an apple for her."),
            ("farmer", "👨🏻‍🌾", "barn", "barn", Friend("🐄", 270, Pose.Hold, .9f, -330, "🥄"),
                "The cows are calling the farmer.", "Moo! That means \"Breakfast, please!\""),
        ];
        // The part starts with its drag mode alone and is filled below. The order matters: People
        // reads part.dragItemList, so that list has to be set before People is called, and it is
        // the last thing needed before Scene gets the part.
        var part = new C6_L03_V4 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        // They stand on the other side of the road.
        var places = jobs.Select((j, i) => Group(j.Place,
            i % 2 * 930 - 470, 170, 880, 560, new Shape { Color = Color.Clear },
            Pic(j.Picture, -70, 0, 600),
            Later(Group("right", 0, 0, 880, 560, new PopUp(), AsOne(j.Works).Sized(.9f))),
            WrongSign(200))).ToArray();
        // Places alternate between x = -470 for even rows and 460 for odd ones. They are 930 apart
        // and 880 wide, which leaves 50 between the two, and rows 0, 2, 4 and 6 lie on the same
        // spot.
        part.slotItemList = places;
        // The card's _identifier is the same text as the name of the place's Group, and both come
        // back as the second half of the answer given to Ask. The reply belongs to the place here,
        // since just one person is brought to it.
        part.slotItems = [.. jobs.Select(j => new Card { _identifier = j.Place, _rightdescription = j.Reply, _rightaudio = Spoken(j.Reply) })];
        // AtHand runs twice for a row, here and for the drag card below. Both calls come back with
        // the same name, for instance "mechanic with a tool", so card and picture agree.
        part.dragItems = [.. jobs.Select(j => new Card { _identifier = j.Who, _sprite = AtHand(j.Who, j.Face) })];
        part.dragItemList = [.. jobs.Select(j => DragCard(j.Who, 400, 400, AtHand(j.Who, j.Face)))];
        // An answer is the person, a comma and the place, as in "mechanic,garage". Each half must
        // match the _identifier of a card above, so rename a person or place in the table and not
        // here.
        part.problems = [.. jobs.Select(j => Ask(j.Line, $"{j.Who},{j.Place}"))];
        // Nobody stands below their own place, and nobody stays where they were.
        Node People(string name, string[] now, params int[] jobs)
        {
            // The numbers in this jobs are rows of the table, and the parameter hides the array of
            // that name. Four homes are centred on zero: (0 - 1.5) * 400 = -600, then -200, 200
            // and 600. For the townspeople 1, 3, 0, 2 that puts the mechanic's home at -600 and
            // the police officer's at -200.
            Node[] homes = [.. jobs.Select((job, i) => Home(part.dragItemList[job], (i - 1.5f) * 400).AsThing())];
            // The from and step given here repeat the sums of the homes, -600 and 400, so a change
            // to one needs the same change to the other. The villagers' list opens with four empty
            // entries, which puts their first filled one at index 4, the row where their own jobs
            // begin.
            return Group(name, 0, -200, 0, 0, [new AFewAtATime { things = homes, from = -600, step = 400, now = now }, .. homes]);
        }
        // Four street corners serve eight rows. In the scene below they are numbered 0 to 3 and
        // get the x values -360, -120, 120 and 360 from i * 240 - 360.
        Backdrop[] corners = [new(Place.Street), new(Place.Street, Mood.Evening), new(Place.Hills, Mood.Snow), new(Place.Hills, Mood.Evening)];
        // Keeps the feet of the bigger figures on one height, -430. Figures that need another
        // height, such as the firefighter in her engine, call Friend themselves.
        static Node Who(string who, float x, Pose pose, float size = 1.2f, Sprite? holds = null) => Friend(who, x, pose, size, -430, holds);
        // One page for each row of the table, in the same order, because SeenThen gets places and
        // pages as two arrays with nothing else to pair them. Some pictures keep the promise of
        // the reply: ten ducks cross the road, and the apples lie in rows of 6, 5, 4, 3 and 2,
        // which makes the twenty for twenty children. The ducks start 130 apart and end 105 apart,
        // the last at -380 + 9 * 105 = 565.
        Node[] pages =
        [
            View(Place.Street, Mood.Evening, 1.5f, Friend(Firefighter, 150, Pose.Wave, .8f, -60).Meant(), Pic("🚒", 0, -150, 960), Pic("🔔", -620, 280, 260).Wobbles(20, .1f).Wobbles(20, .7f)),
            View(Place.Street, 1.5f, 200, Who(Mechanic, -500, Pose.Hold, 1.2f, "oil-can").FacingRight(), Pic("🚗", 280, -110, 900).Bobs(0, 50, .2f).Bobs(0, 50, .9f), Pic("🎶", 420, 330, 260).Comes(.3f)),
            View(Place.Hills, Mood.Evening, 1.5f, -200, Wall(330, -440, 4, 2, 225), Box(330, -300, 150, 280, 16, "#8A5A3C", "#6B4129"),
                Who(Builder, -430, Pose.Carry, 1.1f, Brick), Cut("M -520 0 L 0 -240 L 520 0 Z", 12, "#F0525A", "#C93A45").At(330, 330).Moves(330, 0, .1f, 1)),
            View(Place.Street, Mood.Day, 1.5f, Who(Officer, -600, Pose.Refuse, 1.15f), Pic("🚗", 700, -60, 520),
                AsOne(Enumerable.Range(0, 10).Select(i => Pic("🦆", 900 + i * 130, -340 + i % 2 * 60, 210).Moves(-380 + i * 105, -340 + i % 2 * 60, 0, 1.5f)))),
            View(Place.Restaurant, 1.5f, 200, Who(Waiter, -60, Pose.Bow, 1.5f), Pic("soup", -160, 130, 420).Wobbles(5, .3f), Friend("snail", 640, size: 1.2f, y: -430).Feels(Feeling.Surprised)),
            View(Place.Hospital, 1.5f, -200, Who("👨🏻‍⚕️", -620, Pose.Mouth, 1.1f).Feels(Feeling.Surprised), Who("bear", -130, Pose.Sneeze), Who("fox", 300, Pose.Sneeze), Who("pip", 700, Pose.Sneeze, 1.15f)),
            View(Place.Classroom, Mood.Day, 1.5f, Who("👩🏻‍🏫", -480, Pose.Mouth, 1.2f).Feels(Feeling.Happy), Table(330, -430, 1000, 230),
                AsOne(from row in Enumerable.Range(0, 5) from x in SideBySide(6 - row, 130) select Pic("🍎", 330 + x, -130 + row * 100, 170))),
            View(Place.Farm, 1.5f, 200, Who("👨🏻‍🌾", -600, Pose.Carry, 1.1f, "🪣"), Friend("🐄", 30, Pose.Hold, 1.35f, -430, "🥄").Feels(Feeling.Hungry), Table(560, -430, 560, 250), Pic("🥣", 560, -60, 330)),
        ];
        // The same places array goes into the scene and into SeenThen, so both speak of the same
        // nodes. The villagers are wrapped in Later and the townspeople are not, which fits the
        // empty entries at the head of the villagers' list.
        return On(Place.Street, Scene(part,
            Group("content", 0, 0, World.Width, World.Height,
                Group("panel", 0, 0, World.Width, World.Height, corners.Select((corner, i) => Snapshots.Waits(i, View(corner, 1.4f, i * 240 - 360, 200)))),
                Group("places", 0, 0, World.Width, World.Height, places),
                Group("people", 0, 0, World.Width, World.Height, People("townspeople", ["0,1,2,3", "3,0,1,2", "3,1,0,2", "2,0,3,1"], 1, 3, 0, 2), Later(People("villagers", ["", "", "", "", "0,1,2,3", "1,2,3,0", "2,3,1,0", "2,0,3,1"], 6, 4, 7, 5)))),
            SeenThen(places, pages)));
    }

    // With something of the job in hand.
    static Sprite AtHand(string job, Sprite who)
    {
        // The farmer has no arm of his own and gets the hen from the last one. A new job in the
        // table would hold a hen too until it is given an arm here.
        Sprite tool = job switch { "firefighter" => "🧯", "mechanic" => "🔧", "builder" => Brick, "police officer" => "📻", "waiter" => "soup", "doctor" => "🩺", "teacher" => "📖", _ => "🐔" };
        var name = $"{job} with a tool";
        // Paint gets a name and a way to draw it, and the caller gets the bare name, turned into a
        // Sprite on return. The name is made from the job alone, so two different faces for one
        // job would share it.
        Sprite.Paint(name, () => [Friend(who.Name, 0, Pose.Hold, 1, -290, tool)]);
        return name;
    }

    // One riddle, one street corner, and three who could have said it. Then one sees why.
    public Node V5()
    {
        // A wrong choice: it has a second figure that shrugs. AtWork changes the size a little by
        // job, 1.12 * 1.05 = 1.176 for the police officer and 1.12 * .95 = 1.064 for the mechanic,
        // while the shrugging one stays at 1.12.
        static Node Other(string job, float x) => Spot(job, x, -80, 330, 680, AtWork(job, x, 1.12f), Friend(Of(job), x, Pose.Shrug, 1.12f, -420));
        // The right choice has no second figure, as the page given to Then shows what happens. Its
        // job must be the same text as the answer of the QuestionPage.
        static Node Says(string job, float x) => Spot(job, x, -80, 330, 680, AtWork(job, x, 1.12f), []);
        // The right Spot stands right, left, middle, middle, right and left over the six pages, so
        // its place gives nothing away. Heard changes the four lighter skin tones in the speaker's
        // emoji to the darkest one, which makes that text differ from the face on the page; a name
        // without such a tone stays as it is.
        return By(new C6_L03_V5_quiz(), () => AskOnPages(Place.Playground, "jun",
            new QuestionPage($"<by={Heard(Mechanic)}>Is your car coughing? I can help!", "mechanic", View(Place.Street, 1.4f, 200, 40,
                Other("waiter", -640), Other("firefighter", -20), Says("mechanic", 620)), "He is a mechanic. Now Bear's car is fine.")
                .Then(View(Place.Street, 1.5f, -200, Oily(Friend(Mechanic, -480, Pose.Cheer, 1.25f, -440)), Friend("bear", 300, Pose.Drive, 1.5f, -430).Feels(Feeling.Happy).Bobs(0, 30, .2f).Bobs(0, 30, .9f))),
            new QuestionPage($"<by={Heard(Waiter)}>Would anybody like more bread?", "waiter", View(Place.Restaurant, 1.4f, -200, 40,
                Says("waiter", -620), Other("builder", 20), Other("police officer", 680)), "He is a waiter, and he likes hungry bears.")
                .Then(View(Place.Restaurant, Mood.Evening, 1.5f, 200, Friend(Waiter, -560, Pose.Bow, 1.25f, -440).FacingRight(), Friend("bear", 330, Pose.Eat, 1.5f, -440, "🍞").Feels(Feeling.Yummy),
                    Pic("🍞", -60, 330, 230).Moves(330, 160, .3f, .5f).Leaves(.9f), Pic("🍞", 760, 360, 230).Moves(330, 160, .9f, .5f).Leaves(1.5f))),
            new QuestionPage("<by=mouse>We want jobs, too! Where are the hats?", "job", View(Place.Room, 1.3f, 0, 40,
                Friend("mouse", 0, Pose.Beg, .8f, -430), OnHooks("umbrellas", "☂️", -600), Spot("job", 0, 110, 560, 480, Pic(Job, 0, 110, 560), []), OnHooks("coats", "🧥", 600)).Bare(Furnishing.Shelf | Furnishing.Window), "What a lot of jobs!")
                .Then(View(Place.Room, Mood.Day, 1.5f, Friend("mouse", -540, Pose.Cheer, 1.35f, -430, wears: "fire hat"), Friend("owl", 0, Pose.Cheer, 1.2f, -430, wears: "cook's cap"), Friend("fox", 560, Pose.Cheer, 1.2f, -430, wears: "police cap"))),
            new QuestionPage($"<by={Heard(Builder)}>My house has no windows yet.", "builder", View(Place.Hills, 1.4f, 200, 40,
                Other("mechanic", -640), Says("builder", 20), Other("police officer", 680)), "He is a builder. He sleeps under the stars.")
                .Then(View(Place.Hills, Mood.Night, 1.5f, 200, Glowing("🌕", 620, 300, 260), NoWindows(640), Friend(Builder, -200, Pose.SleepInBed, 1.25f, -430))),
            new QuestionPage($"<by={Heard(Officer)}>Red light! Please wait, Fox.", "police officer", View(Place.Street, 1.3f, -260, 40,
                Other("firefighter", -660), Other("waiter", 20), Says("police officer", 680)), "She is a police officer, and Fox is waiting.")
                .Then(View(Place.Street, Mood.Evening, 1.5f, -200, Pic("traffic light red", -300, 60, 700), Friend(Officer, -640, Pose.Refuse, 1.15f, -430).FacingRight(), Friend("fox", 600, Pose.SitOnTheGround, 1.35f, -330).Feels(Feeling.Bored),
                    AsOne(Enumerable.Range(0, 6).Select(i => Pic("🦆", 1100 + i * 230, -330, 280).Moves(-420 + i * 230, -330, .1f, 2.4f))))),
            new QuestionPage($"<by={Heard(Firefighter)}>There is a cat on the roof, and I have a ladder.", "firefighter", View(Place.Garden, 1.3f, 200, 40,
                Says("firefighter", -640), Other("police officer", 0), Other("mechanic", 660)), "She is a firefighter. The cat says thank you.")
                .Then(View(Place.Garden, Mood.Evening, 1.5f, 200, Near("cottage", 560, 60, 1150), Friend(Firefighter, -360, Pose.Hug, 1.12f, -450).Feels(Feeling.Content), Friend("🐈", -360, Pose.Hold, .78f, -340, "❤️").Meant()))));

        // It's their voice, but nobody's mouth tells who it is.
        static string Heard(string who) => string.Concat(who.EnumerateRunes().Select(rune => rune.Value is >= 0x1F3FB and < 0x1F3FF ? "🏿" : rune.ToString()));
        // As the hats hang.
        static Node OnHooks(string name, Sprite thing, float x) => Spot(name, x, 110, 560, 480, AsOne(Box(x, 294, 538, 60, 6, "#D9A06B", "#C08552"), AsOne(SideBySide(3, 186).Select(at => Pic(thing, x + at, 166, 204)))));
        static Node Oily(Node who) => who.OnFace(Pic("smear of oil", 0, 0, 0), .12f, .36f);
        // The two boxes cover the windows of the picture and follow x: at 640 they lie at 497 and
        // 787. Their height and size are fitted to a picture at -130 and 640 big, so those numbers
        // have to change together.
        static Node NoWindows(float x) => AsOne(Pic("half a house", x, -130, 640).Floating(), Box(x - 143, -267, 92, 96, 8, "#5B2E20"), Box(x + 147, -267, 92, 96, 8, "#5B2E20"));
    }

    /// <summary>Everybody has something of the job, and stands in a way of their own.</summary>
    static Node AtWork(string job, float x, float size, float y = -420) => job switch
    {
        "firefighter" => Friend(Firefighter, x, Pose.Hold, size, y, "🧯"),
        "police officer" => Friend(Officer, x, Pose.Refuse, size * 1.05f, y),
        "mechanic" => Friend(Mechanic, x, Pose.Hold, size * .95f, y, "oil-can"),
        "builder" => Friend(Builder, x, Pose.Carry, size * .95f, y, Brick),
        _ => Friend(Waiter, x, Pose.Hold, size * 1.05f, y, "soup"),
    };
}
