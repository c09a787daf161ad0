using static Kestova.Camps.Houses;
using static Kestova.Camps.Jobs;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody is seen where the work is.
public sealed partial class C6_L03
{
    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        View(new(Place.Room), 1.2f, 0, 20,
            Friend("pip", 60, Pose.Cheer, .66f, -400),
            Pic("builders-helmet", 60, 500, 190).Floating().Moves(60, -40, .1f, .4f), Pic("cooks-hat", 60, 600, 170).Floating().Moves(66, 40, .5f, .4f), Pic("fire-helmet", 60, 700, 170).Floating().Moves(58, 112, .9f, .4f)),
        View(new(Place.Street), 1.3f, 200, 20,
            Pic("🪜", 250, -120, 520).Floating(), Pic("🐈", 250, 60, 170).Floating().Moves(215, -40, .6f, .8f),
            Friend(Firefighter, -20, Pose.Hold, .82f, -400, "🧯")),
        View(new(Place.Street), 1.3f, -200, 20,
            Friend(Officer, 210, Pose.Refuse, .82f, -400),
            AsOne(Enumerable.Range(0, 3).Select(i => Pic("🐥", -700 - i * 130, -330, 140).Moves(40 - i * 120, -330, .1f, 1.6f)))),
        View(new(Place.Hills), 1.3f, 0, 20,
            Pic("🚗", 170, -190, 460).Floating().Bobs(0, 30, .6f).Bobs(0, 20, 1.2f),
            Friend(Mechanic, -120, Pose.Hold, .8f, -400, "🔧")),
        View(new(Place.Hills), 1.3f, 260, 20,
        [
            Friend(Builder, -90, Pose.Carry, .8f, -400, "🧱"),
            .. InRows(9, 3, 120, 108, 240, -220).Reverse().Select((at, i) => Pic("🧱", at.X, at.Y, 130).Floating().Comes(i * .16f)),
        ]),
        View(new(Place.Restaurant), 1.3f, 0, 20,
            Friend(Waiter, 20, Pose.Carry, .85f, -400, "🍽️"), Pic("soup", -10, -110, 220).Floating(),
            Friend("snail", -500, size: .4f, y: -395).FacingRight().Moves(290, -395, .1f, 1.8f)));

    // Somebody is brought where the work is.
    public Node V4()
    {
        (string Who, Sprite Face, string Place, Sprite Picture, Node Works, string Line, string Reply)[] jobs =
        [
            ("firefighter", Firefighter, "fire engine", "🚒", Friend(Firefighter, 130, Pose.Cheer, .66f, -235),
                "The firefighter is looking for her red engine.", "Up she climbs. Ding, ding, ding!"),
            ("mechanic", Mechanic, "garage", "garage", AsOne(Friend(Mechanic, 120, Pose.Hold, .68f, -235, "oil-can"), Pic("🎵", -90, 210, 120)),
                "The mechanic hears a car. It coughs!", "He gives it some oil, and it feels good."),
            ("builder", Builder, "new house", "half a house", AsOne(Friend(Builder, 110, Pose.Carry, .68f, -235, "🧱"), Pic("🧱", -80, 110, 130), Pic("🧱", 20, 130, 130)),
                "The builder needs his new house.", "One more wall, and then the roof."),
            ("police officer", Officer, "traffic light", "traffic light red", AsOne([Friend(Officer, 130, Pose.Refuse, .68f, -235), .. Enumerable.Range(0, 4).Select(i => Pic("🦆", 260 - i * 120, -210, 110).Moves(120 - i * 120, -210, .2f, 2))]),
                "The police officer goes to the busy road.", "Cars stop, and ten ducks walk across."),
            ("waiter", Waiter, "restaurant", "restaurant", AsOne(Friend(Waiter, 100, Pose.Bow, .68f, -235), Pic("soup", -60, -90, 150)),
                "Plates, glasses, hungry people! Bring the waiter.", "He bows, and the soup stays in the bowl."),
            ("doctor", "👨🏻‍⚕️", "hospital", Hospital, AsOne(Friend("👨🏻‍⚕️", 110, Pose.Hold, .68f, -235, "🩺"), Friend("bear", -110, Pose.Sneeze, .42f, -235)),
                "The doctor puts on his white coat.", "Good morning! Who has a cough?"),
            ("teacher", "👩🏻‍🏫", "school", School, AsOne(Friend("👩🏻‍🏫", 110, Pose.Hold, .68f, -235, "🍎"), Friend("mouse", -90, Pose.Cheer, .45f, -235)),
                "Twenty children are waiting for their teacher.", "They have an apple for her."),
            ("farmer", "👨🏻‍🌾", "barn", "barn", AsOne(Friend("👨🏻‍🌾", 120, Pose.Hold, .68f, -235, "🪣"), Friend("🐄", -100, Pose.Cheer, .42f, -235)),
                "The cows call the farmer.", "Moo! That means \"Breakfast, please!\""),
        ];
        var part = new C6_L03_V4 { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        var places = jobs.Select((j, i) => Group(j.Place,
            (i % 4 - 1.5f) * 470,
            185, 460, 480, new Shape { Color = Color.Clear },
            Pic(j.Picture, 0, 0, 470),
            Later(Group("right", 0, 0, 460, 480, new PopUp(), j.Works)),
            WrongSign(200))).ToArray();
        part.slotItemList = places;
        part.slotItems = [.. jobs.Select(j => new Card { _identifier = j.Place, _rightdescription = j.Reply, _rightaudio = Spoken(j.Reply) })];
        part.dragItems = [.. jobs.Select(j => new Card { _identifier = j.Who, _sprite = j.Face })];
        part.dragItemList = [.. jobs.Select(j => DragCard(j.Who, 290, 290, j.Face))];
        part.problems = [.. jobs.Select(j => Ask(j.Line, $"{j.Who},{j.Place}"))];
        // Nobody stands below their own place.
        Node People(string name, params int[] order) => Group(name, 0, -215, 0, 0, order.Select((job, i) => Home(part.dragItemList[job], (i - 1.5f) * 420)));
        return On(Place.Street, Scene(part,
            Group("content", 0, 0, World.Width, World.Height, Group("panel", 0, 0, World.Width, World.Height,
                Group("town", 0, 0, World.Width, World.Height, [new Backdrop(Place.Hills), .. Road(), .. places[..4], People("townspeople", 1, 3, 0, 2)]),
                Later(Group("village", 0, 0, World.Width, World.Height, [new Backdrop(Place.Farm), .. places[4..], People("villagers", 6, 4, 7, 5)]))))));
    }

    // One riddle, one street corner, and three who could have said it.
    public Node V5()
    {
        static Node Other(string job, float x) => Spot(job, x, -80, 330, 680, Friend(Of(job), x, Pose.Stand, 1, -420), Friend(Of(job), x, Pose.Shrug, 1, -420));
        static Node Says(string job, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(job, x, -60, 480, 720, waits, found);
        return By(new C6_L03_V5_quiz(), () => AskOnPages(Place.Playground, "jun",
            new("I have oil on my nose and a wheel in my hand.", "mechanic", View(new(Place.Street), 1.4f, 200, 40,
                Other("waiter", -620),
                Says("mechanic", 20, AsOne(Friend(Mechanic, 20, Pose.Hold, 1.3f, -460, Tyre), Oil(20)),
                    Pic("🚗", 560, -120, 700).Floating().Bobs(0, 20, .4f), Friend("bear", 520, Pose.Cheer, .7f, 20), Friend(Mechanic, 20, Pose.Cheer, 1.3f, -460), Oil(20)),
                Other("firefighter", 740)), "He is a mechanic. The wheel is for Bear."),
            new("Would anybody like more bread?", "waiter", View(new(Place.Restaurant), 1.4f, -200, 40,
                Other("builder", -620),
                Says("waiter", 60, Friend(Waiter, 60, Pose.Hold, 1.3f, -460, "🍞"),
                    Friend(Waiter, 60, Pose.Bow, 1.3f, -460), Friend("bear", 420, Pose.Eat, 1, -430, "🍞").Feels(Feeling.Yummy), Pic("🍞", 330, 330, 170).Floating().Comes(.4f), Pic("🍞", 560, 380, 170).Floating().Comes(.7f)),
                Other("police officer", 780)), "He is a waiter, and he likes hungry bears."),
            new("Hats on! We all need one of these to earn money.", "job", View(new(Place.Room), 1.3f, 0, 40,
                Friend("mouse", -660, Pose.Beg, 1.1f, -430), Friend("owl", -300, Pose.Beg, 1, -430),
                Spot("job", 150, 130, 640, 520, Pic("job", 150, 130, 640).Floating(),
                    Pic("fire-helmet", 150, 130, 230).Floating().Moves(-655, 60, .1f, .6f), Pic("cooks-hat", 150, 130, 230).Floating().Moves(-300, 110, .3f, .6f), Pic("peaked-cap", 150, 130, 230).Floating().Moves(150, 60, .5f, .5f), Friend("fox", 150, Pose.Cheer, 1, -430)),
                Other("waiter", 740)), "What a lot of jobs!"),
            new("My house has no windows yet.", "builder", View(new(Place.Hills), 1.4f, 200, 40,
                Other("mechanic", -700),
                Says("builder", -230, AsOne(NoWindows(260), Friend(Builder, -230, Pose.Hold, 1.2f, -440, "🧱")),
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

        static Node Oil(float x) => Oval(x, 115, 60, 46, "#2E3445");
        static Node NoWindows(float x) => AsOne(Pic("half a house", x, -130, 640).Floating(), Box(x - 143, -267, 92, 96, 8, "#5B2E20"), Box(x + 147, -267, 92, 96, 8, "#5B2E20"));
    }
}
