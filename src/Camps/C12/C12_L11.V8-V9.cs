/*
 * Builds two exercises of the lesson: one asks for the word missing from a sentence, the other for
 * the television that fits a spoken line. V8 describes six gap sentences, each with its stage, and
 * hands them to a C12_L11_V8; V9 does the same with ten question pages and a C12_L11_V9. Both
 * return a finished node tree. The pictures come from the same class, as sprite names such as
 * Programme and builders such as Television, Net and Asleep, whose sizes the coordinates here rely
 * on.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// What is on television comes out of it.
public sealed partial class C12_L11
{
    /// <summary>
    /// The word in brackets is the answer, and the text after the sentence lists two wrong words
    /// with a comma between them. Neither may be the answer, and one that also made sense in the
    /// sentence would spoil the question.
    /// </summary>
    public Node V8()
    {
        const string opening = "Our programme is over. Do you remember it?";
        // The height at which Who puts everybody's feet. As a constant it can be read by the
        // static local functions, which may capture nothing. Rabbit, asleep on the hill, lies 45
        // higher, at -220.
        const float feet = -265;
        static Node Who(string who, float x, Pose pose, float size = 1.05f, Sprite? holds = null) => Friend(who, x, pose, size, feet, holds);
        // The first list is what waits, the second what happens then. A thing that stays has to be
        // listed in both with the same place and size: the bears' television is at (60, 80) twice,
        // and the clock at (-520, 160) moves on from Clock(7, 0) to Clock(8, 0).
        static Node Stage(Place place, Mood hour, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Stop(new(place, hour), 1.2f, waits, happens);
        var part = new C12_L11_V8();
        var scene = part.GapsAmong(Place.Theatre,
            ("Quick! The match begins [tonight]!", "yesterday, likely", Stage(Place.Garden, Mood.Evening, [Who("mouse", -200, Pose.Run, 1.4f), Pic("☀️", 330, 350, 240)],
                Flat("dark", 0, 100, 2000, 1400, "#1A2150B0", 0), Pic("🌕", 380, 330, 260), Who("mouse", -490, Pose.SitOnTheGround, 1.3f), Who("bear", -120, Pose.Cheer, .95f), Who("fox", 250, Pose.Cheer, .95f))),
            ("The bears sing from seven to eight. It's a one-hour [programme].", "channel, tonight", Stage(Place.LivingRoom, Mood.Evening, [Television(60, 80, 1.2f, "#FFD3E3", Friend("bear", -120, Pose.Stand, .6f, -230), Friend("🐻‍❄️", 120, Pose.Stand, .6f, -230)), Clock(7, 0, -520, 160, 270)],
                Television(60, 80, 1.2f, "#FFF1C9", Friend("bear", -120, Pose.Dance, .6f, -230), Friend("🐻‍❄️", 120, Pose.Sing, .6f, -230, wears: "🎩")), Clock(8, 0, -520, 160, 270), Pic("🌹", 430, -200, 200).Comes(.3f))),
            ("The cartoon is on another [channel].", "opinion, winner", Stage(Place.LivingRoom, Mood.Day, [Television(-220, 90, 1.1f, "#CFE8FF", Text("2", 300, 0, 0, 300, color: Color.Red, weight: 800)), Who("pip", 390, Pose.Hold, 1.15f, "remote-control")],
                Television(-220, 90, 1.1f, "#FFF1C9", Pic("🥟", 0, -30, 330), Pic("👀", 0, 0, 130), Pic("🎩", 0, 130, 170)), Who("pip", 390, Pose.Laugh, 1.15f))),
            ("Nobody is sure, but Rabbit is [likely] to win.", "tonight, opinion", Stage(Place.Hills, Mood.Day, [Who("snail", -420, Pose.Stand, 1.3f), Who("rabbit", 260, Pose.Run, 1)],
                Goal(330, 110, 480), Who("snail", 130, Pose.Cheer, 1.4f), Asleep("rabbit", -400, .9f, feet + 45), Pic("💤", -560, 230, 200))),
            ("\"I don't like tennis!\" That's only an [opinion].", "programme, channel", Stage(Place.Kitchen, Mood.Day, [Who("fox", -400, Pose.Hold, 1.1f, "🎾"), Who("panda", 180, Pose.Refuse, 1.1f)],
                Who("fox", -500, Pose.Shrug, 1.05f), Pic("soup", -80, -150, 360), Pic(Ball, -80, 50, 170), Pic("💦", -80, 220, 230), Who("panda", 270, Pose.Head, 1.05f))),
            ("She's walking on her hands. She loves [gymnastics].", "tennis, badminton", Stage(Place.Playground, Mood.Evening, [Pic(Handstand, 0, 60, 700)],
                Pic(Handstand, -480, 60, 700), Friend("mouse", 0, Pose.WakeUp, 1.3f, 270).Feels(Feeling.Happy).Turned(-180), Friend("snail", 350, Pose.Cheer, 1, 5).Turned(-180))));
        return scene.After(([("zarir friendly", opening)], View(Place.Theatre, 1.3f, 0, 0, Friend("zarir", 0, Pose.Bow, 1.7f, -480))));
    }

    /// <summary>
    /// Ten pages with three sets each. A page names its answer, and just the set of that name
    /// brings a scene of its own as last argument. All nine words of the lesson are asked, and
    /// dumpling besides.
    /// </summary>
    public Node V9()
    {
        // Three sets of one size. What is on the right one fills the garden, the kitchen or the park.
        const float a = -620, b = 0, c = 620;
        // A Television at .98 just fits the Spot of 580: its case is 590 wide, so about 578 here,
        // and steps of 620 leave 40 between the spots. The colour comes from the length of the
        // name, 6 % 5 = 1 for tennis, so a name looks the same on each page. Without a scene of
        // its own, the set gets a second television just like the first.
        static Node Set(string name, Sprite picture, float x, Node? then = null) => Spot(name, x, -30, 580, 520,
            Television(x, -30, .98f, Pastels[name.Length % 5], Pic(picture, 0, 0, 400)), then ?? Television(x, -30, .98f, Pastels[name.Length % 5], Pic(picture, 0, 0, 400)));
        // False sorts before true and OrderBy keeps the order of equals, so the answer goes last:
        // tennis, channel, tonight becomes tennis, tonight, channel. Later nodes lie over earlier
        // ones, and the scene of the answer has to cover its neighbours. Nothing changes place on
        // the stage, since each set carries its own x. An answer that isn't spelt exactly like the
        // name of its set moves nothing.
        static QuestionPage Shown(string line, string answer, Place place, float zoom, Mood hour, params IReadOnlyList<Node> sets) =>
            new(line, answer, View(place, hour, zoom, sets.OrderBy(set => set.Name == answer)));
        // AskOnPages and WithCounter must get the same object, so that the counter belongs to
        // these questions.
        var part = new C12_L11_V9();
        return WithCounter(AskOnPages(part, Place.Garden,
            Shown("It has a number, and you change it with a button.", "channel", Place.LivingRoom, 1.2f, Mood.Evening,
                Set("tennis", Ball, a),
                Set("channel", Channel, b,
                    View(Place.LivingRoom, Mood.Evening, 1.6f, Television(300, -40, 1.25f, "#FFD84A", Text("4", 420, 0, -10, 400, color: Color.Red, weight: 800)),
                        Friend("fox", -480, Pose.Hold, 1.35f, -400, "remote-control"))),
                Set("tonight", Tonight, c)),
            Shown("It's on every evening, and it makes us hungry.", "programme", Place.Kitchen, 1.3f, Mood.Evening,
                Set("programme", Programme, a,
                    View(Place.Kitchen, Mood.Evening, 1.6f, Clock(8, 0, 540, 40, 380), Friend("panda", -160, Pose.Sit, 1.4f, -400).Round(.9f).Feels(Feeling.Content),
                        Pic("🍜", -620, -290, 260), Pic("🍜", 400, -290, 260))),
                Set("winner", Winner, b), Set("likely", Likely, c)),
            Shown("Not now and not tomorrow, but after dinner!", "tonight", Place.Garden, 1.2f, Mood.Evening,
                Set("gymnastics", Gymnast, a), Set("opinion", Opinion, b),
                Set("tonight", Tonight, c,
                    View(Place.Garden, Mood.Night, 1.5f, Pic("🌕", -50, 230, 430), Friend("🦉", -430, Pose.Cheer, 1.4f, -390), Friend("jun", 640, Pose.Hold, 1.25f, -400, "🎾")))),
            Shown("It bounces, and we hit it over a net.", "tennis", Place.Park, 1.3f, Mood.Day,
                Set("badminton", Shuttle, a),
                Set("tennis", Ball, b,
                    View(Place.Park, Mood.Day, 1.6f, Net(0), Pic(Ball, -360, 60, 230).Moves(0, 260, .1f, .6f).Moves(200, 40, .7f, .5f),
                        Friend("mouse", -600, Pose.Cheer, 1.6f, -400), Friend("🐄", 600, Pose.Cheer, 1.05f, -400))),
                Set("basketball", "🏀", c)),
            Shown("<by=mouse>Rabbit is walking on her hands along a beam.", "gymnastics", Place.Playground, 1.2f, Mood.Day,
                Set("tennis", Ball, a), Set("basketball", "🏀", b), Set("gymnastics", Gymnast, c, View(Place.Playground, Mood.Day, 1.4f, Plank(0, -350, 1500, 80), Pic(Handstand, -500, 70, 780).Moves(-60, 70, .1f, 3)))),
            Shown("Will it rain? We aren't sure, but I think so!", "likely", Place.Bedroom, 1.4f, Mood.Day,
                Set("likely", Likely, a,
                    View(Place.Hills, Mood.Day, 1.5f, Flat("shade", 0, 0, 2000, 1200, "#3A466C66", 0), DarkCloud(-330, 330, 1.9f), DarkCloud(420, 350, 2.1f),
                        Friend("fox", -460, Pose.Shelter, 1.05f, -400).Feels(Feeling.Proud),
                        Friend("bear", 500, Pose.Shrug, 1.05f, -400).Feels(Feeling.Surprised), Pic("💧", 500, 330, 130).Moves(500, 200, .4f, .9f))),
                Set("tonight", Tonight, b), Set("winner", Winner, c)),
            Shown("Nobody was faster than her. Who is she?", "winner", Place.Theatre, 1.2f, Mood.Day,
                Set("likely", Likely, a), Set("programme", Programme, b),
                Set("winner", Winner, c,
                    View(Place.Theatre, Mood.Day, 1.4f, Friend("rabbit", 0, Pose.Hold, 1.4f, -400, "🏆").Feels(Feeling.Proud), Friend("fox", -560, Pose.Clap, 1.05f, -400),
                        Friend("snail", 580, Pose.Cheer, 1.3f, -400), new Confetti()))),
            Shown("He came second, but he isn't angry.", "loser", Place.Park, 1.5f, Mood.Evening,
                Set("winner", Winner, a), Set("loser", Loser, b, View(Place.Park, Mood.Evening, 1.8f, Together("fox", Pose.ShakeHands, "rabbit", -160, 1.35f, -400), Pic("🏆", -620, -270, 270))), Set("dumpling", "🥟", c)),
            Shown("I think one thing, and you think another.", "opinion", Place.Garden, 1.5f, Mood.Day,
                Set("opinion", Opinion, a,
                    View(Place.Garden, Mood.Day, 1.6f, Friend("🐈", -760, Pose.Cheer, 1, -400), Friend("panda", -370, Pose.Point, 1.1f, -400),
                        Friend("fox", 10, Pose.Point, 1.1f, -400).FacingRight(), Friend("🐕", 480, Pose.Cheer, 1.2f, -400))),
                Set("gymnastics", Gymnast, b), Set("programme", Programme, c)),
            Shown("Nobody hit it twice, and now it's wearing a crown.", "dumpling", Place.Garden, 1.2f, Mood.Night,
                Set("tennis", Ball, a),
                Set("dumpling", "🥟", b,
                    View(Place.Garden, Mood.Night, 1.6f, Pic("🥟", 560, -160, 620), Pic("👑", 590, 85, 340), Friend("fox", -430, Pose.Hold, 1.3f, -400, "🍴").Feels(Feeling.Yummy))),
                Set("channel", Channel, c))),
            part, Grows.Tree).Ends("rabbit", "What's on TV? We don't mind!");
    }
}
