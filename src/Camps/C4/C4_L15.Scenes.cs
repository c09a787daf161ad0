/*
 * Builds the eight sections of a lesson about five insects, V1 to V8, each as a Node with its
 * texts, pictures and timings. V3, V4, V7 and V8 also make a script part of their own, fill it
 * with texts and clips, and hand it over with what it plays. The word table feeds V2, V6 and V8,
 * and Bed serves V1 and V4. Positions and times are written by hand, so a move, a sound and a line
 * that belong together must be changed together.
 */
namespace Kestova.Camps;

/// <summary>A mosquito will not let Bear sleep. It sits on the lamp, on the wall, and on Bear's nose.</summary>
public sealed class C4_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A mosquito on your nose", "🦟");

    /// <summary>
    /// One place for each section, V1 to V8, with Hosts in the same order: the fourth is the
    /// bedroom in which V4 plays, the eighth the forest of V8.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Garden, Place.Room, Place.Bedroom, Place.CampSite, Place.Meadow, Place.Paper, Place.Forest];

    public override string[] Hosts => ["bear", "owl", "fox", "bear", "jun", "mouse", "bear", "owl"];

    /// <summary>
    /// Name, picture, a telling sentence and a riddle. V6 picks entries by index, and V8 writes the
    /// names out again as answers, so order and names can't be changed here alone.
    /// </summary>
    static readonly Word[] words =
    [
        new("mosquito", "🦟", "A mosquito sings at night: zzzz!", "It sings at night, and then we are itchy. What is it?"),
        new("fly", "🪰", "The fly sits on my cake!", "It has big red eyes, and it likes our cake. What is it?"),
        new("beetle", "🪲", "The beetle is green, and it shines.", "It's green and round, and it shines. What is it?"),
        new("cricket", "🦗", "The cricket can jump and make music.", "It's long and green. It jumps, and it makes music. What is it?"),
        new("cockroach", "🪳", "The cockroach is brown, and it can run fast.", "It's brown, and it runs under the fridge. What is it?"),
    ];

    /// <summary>
    /// Everything hangs on x, the middle of the mattress. For Bed(60) the mattress reaches from
    /// -300 to 420 and the pillow lies at -180. Callers put Bear at the same 60 and after the bed,
    /// so that he lies on it.
    /// </summary>
    static Node[] Bed(float x) => [Flat("head", x - 370, -180, 50, 350, "#A9704A", 20), Flat("pillow", x - 240, -170, 190, 84, Color.White, 36), Flat("mattress", x, -250, 720, 100, "#8FC7FF", 36)];

    /// <summary>
    /// The last two numbers of Moves are its start and its length in seconds, and steps are chained
    /// by hand. At the window the mosquito flies from 3 to 4.6, and just then Grows begins to
    /// shrink it to .3. On the wall one flight ends at 4.9 and the next starts at 5.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "I'm so tired. Good night, lamp. Good night, bed."), ("mosquito", "Zzzz! Good evening, Bear!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), [.. Bed(60), Friend("bear", 60, Pose.Sleep, .95f, -180), Big("🦟", 1100, 330, 150).Moves(40, 290, 2.6f, 1.6f)])),
        ([("bear", "There is a mosquito on the lamp! I can't sleep."), ("mosquito", "I can't sleep, too. Let's sing!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("bear", -330, Pose.Think, 1.1f).Does(Pose.Point, 1), Big("💡", 570, 130, 330), Big("🦟", 570, 330, 150))),
        ([("bear", "Now it's on the wall. Don't move!"), ("fox", "I don't move. But the mosquito does!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("bear", -430, size: 1.1f, holds: "🩴"), Friend("fox", 560, Pose.Stand, 1.1f), Big("🦟", 100, 230, 150).Moves(-180, 360, 4.4f, .5f).Moves(250, 340, 5, .5f))),
        ([("fox", "Bear! There is a mosquito on your nose!"), ("bear", "Where? I can't see my nose!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("bear", -200, Pose.Stand, 1.35f), Big("🦟", -140, 170, 120), Friend("fox", 520, Pose.Point, 1.1f))),
        ([("fox", "I open the window. Goodbye, mosquito!"), ("mosquito", "Goodbye! Your nose is very nice!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Big("🪟", 400, 190, 430), Friend("fox", 0, Pose.Wave, 1.1f), Friend("bear", -480, Pose.Cheer, 1.1f), Big("🦟", -300, 300, 130).Moves(400, 220, 3, 1.6f).Grows(.3f, 4.6f, 1))),
        ([("bear", "Now I can sleep. It's so quiet!"), ("cricket", "Hello, Bear! Do you like my violin?")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), [.. Bed(60), Friend("bear", 60, Pose.Sleep, .95f, -180), Big("💤", -330, 190, 170).Leaves(3), Big("🦗", 560, -200, 260).Comes(3), Big("🎻", 740, -90, 170).Comes(3.4f)])))
        .Speaks("mosquito", with: "mouse").Speaks("cricket", with: "mouse");

    public Node V2() => TellAndAsk(words);

    // First it flies, then it sits.
    public Node V3()
    {
        (Place Place, Sprite Insect, Sprite Seat, string Line)[] seats =
        [
            (Place.Kitchen, "🪰", "🍰", "The fly flies round and round. Now it sits on the cake."), (Place.Garden, "🪲", "🌻", "There is a beetle in the garden. Now it sits on the flower."), (Place.Bedroom, "🦟", "💡", "There is a mosquito in the room. Now it's on the lamp."),
            (Place.Meadow, "🦗", "🍄", "The cricket jumps. Now it's on the mushroom."), (Place.Kitchen, "🪳", "🥾", "The cockroach runs and runs. Now it sits on the boot."),
        ];
        var part = new C4_L15_V3();
        Tell(part, [.. seats.Select(s => s.Line)]);
        // Each page needs just two children in this order, because ShowAim in C4_L15_V3 shows the
        // first, waits one second and changes to the second. The flight runs from 0 to 1, so it
        // ends as the insect appears on its seat. Lines and pages both come from seats, which
        // keeps them in step.
        return Scene(part, seats.Select(s => new Node("page")
        {
            With =
            {
                Page(s.Place, Friend("fox", -600, Pose.Point), Big(s.Seat, 230, -90, 430), Figure(s.Insect, -150, 330, 190).Moves(520, 320, 0, 1)),
                Later(Page(s.Place, Friend("fox", -600, Pose.Cheer), Big(s.Seat, 230, -90, 430), Big(s.Insect, 230, 150, 210))),
            },
        }.Fill()));
    }

    // The middle page is a small play, and its four lines follow what happens.
    public Node V4()
    {
        var part = new C4_L15_V4
        {
            contentList = ["Shh! There is a mosquito on the wall.", "It flies. Now it's on your nose, Bear!", " ", "Now we can all sleep. Good night!"],
        };
        // It reads contentList, so it must be set after it. The third entry belongs to the blank
        // line, which has nothing to speak, and therefore gets a tune.
        part.clipList = [Spoken(part.contentList[0], "fox"), Spoken(part.contentList[1], "fox"), "tune@bell:-:8", Spoken(part.contentList[3], "bear")];
        static Backdrop Night() => new(Place.Bedroom, Mood.Night);
        // On the third page the blank line makes C4_L15_V4 show its own four texts, at 0, 1, 4 and
        // 6 seconds. The spoken lines start at .05, 1.25, 4 and 6 to go with them, and the
        // mosquito is out by 4, when Bear asks.
        return Scene(part,
            Page(Night(), Friend("bear", -520, Pose.Think, 1.1f), Friend("fox", 520, Pose.Point, 1.1f), Big("🦟", 60, 250, 190)),
            Page(Night(), Friend("bear", -200, Pose.Stand, 1.35f), Friend("fox", 520, Pose.Point, 1.1f), Big("🦟", 330, 330, 140).Moves(-140, 170, .6f, 1)),
            Page(Night(), Friend("bear", -200, Pose.Stand, 1.35f).Sounds(Spoken("Shoo it away.", "bear"), .05f).Does(Pose.Cheer, 6).Sounds(Spoken("Is it gone?", "bear"), 4),
                Friend("fox", 900).Walks(420, .4f).Gets("🪭", 1.6f).Sounds(Spoken("Okay. Don't move!", "fox"), 1.25f).Sounds(Spoken("Yes, it is gone.", "fox"), 6), Big("🦟", -140, 170, 130).Moves(-1200, 430, 3.2f, .8f).Sounds("fx:whoosh", 3.1f)),
            Page(Night(), [.. Bed(60), Friend("bear", 60, Pose.Sleep, .95f, -180), Big("💤", 190, 170, 190).Comes(1.6f), Friend("fox", 640, Pose.Wave)]));
    }

    public Node V5() => Dialogue(
        ("jun", "Don't move, Fox! There is a beetle on your head.", "🪲"), ("fox", "Is it a big beetle?", "❓"),
        ("jun", "No, it's small, green and very pretty.", "💚"), ("fox", "Then it can stay. It's my new hat!", "🎩"),
        ("jun", "Oh! Now there is a fly on your ice cream.", "🪰"), ("fox", "My ice cream? Shoo! Go away!", "🍦"),
        ("jun", "Why can the beetle stay, but not the fly?", "❓"), ("fox", "The beetle doesn't eat my ice cream!", "😋"));

    /// <summary>
    /// Beetle, mosquito, cockroach, cricket, fly: each index stands here once, so every word gets a
    /// shadow.
    /// </summary>
    public Node V6() => Shadows([words[2], words[0], words[4], words[3], words[1]]);

    // They sit about in the room. Whoever is found flies out of the window.
    public Node V7()
    {
        const string line = "Oh no, so many insects! Open the window, and let them out.";
        var part = new C4_L15_V7 { init_str = line, init_clip = Spoken(line), introObj = Group("shut", 0, 0, 0, 0, Friend("bear", -700, Pose.Think)), AnimObj = Later(Group("open", 0, 0, 0, 0, Friend("bear", -700, Pose.Point), Big("💨", -450, 250, 180))) };
        // The two groups are given to the part as introObj and AnimObj and also placed in the
        // scene here. Each riddle names its answer by the first field of an insect, not by its
        // picture, as "butterfly" shows.
        return On(Place.Bedroom, part.Around([part.introObj, part.AnimObj],
            [("mosquito", "🦟", -110, 310, 230), ("fly", "🪰", 60, 60, 220), ("beetle", "🪲", -300, -190, 220), ("cricket", "🦗", 330, -220, 250), ("cockroach", "🪳", 540, 270, 220), ("butterfly", "blue butterfly", 760, -110, 230)],
            ("Zzzz! Who wants to sit on my nose?", "mosquito"), ("Who makes music and can jump?", "cricket"), ("It has red eyes, and it likes cake. Let it out!", "fly"), ("Who is green and round, and shines?", "beetle"), ("It's brown and fast. Out of my room!", "cockroach"), ("It's blue, and it's so pretty. But it wants to go out, too!", "butterfly")));
    }

    public Node V8()
    {
        const string line = "Shh! Who is in the forest tonight?";
        // Eight things answer ten riddles: cricket and beetle are asked for twice, so a thing must
        // still be there after it was found once.
        return Closing(FindSeveral(new C4_L15_V8 { init_str = line, init_clip = Spoken(line) }, [.. words.Select(w => (w.Text, w.Picture)), ("nose", "👃"), ("lamp", "💡"), ("window", "🪟")],
            ("Zzzz! Who doesn't let Bear sleep?", "mosquito"), ("Who sits on the cake and has red eyes?", "fly"), ("Who is green and round, and shines?", "beetle"), ("Who jumps and makes music?", "cricket"), ("Who is brown and runs under the fridge?", "cockroach"),
            ("Where does the mosquito sit in the end? Bear can't see it!", "nose"), ("First the mosquito sits on something bright. What is it?", "lamp"), ("Fox opens it, and the mosquito flies out.", "window"),
            ("Bear is quiet, and then he hears a violin. Who is it?", "cricket"), ("It's on Fox's head, and it's his new hat!", "beetle")));
    }
}
