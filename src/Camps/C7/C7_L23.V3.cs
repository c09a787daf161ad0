/*
 * Builds the page of eight windows in one street, where the child finds three busy people and then
 * three free ones. One table gives a window its name, voice, waiting scene and found scene. V3
 * turns the rows into window nodes, pairs those same nodes with the clips they answer with, and
 * hands both to C7_L23_V3, which judges a tap by whether the node's name contains the word asked
 * for. Four names hold "busy" and four hold "free", so one of each kind may stay unfound.
 */
namespace Kestova.Camps;

// One street, eight windows: who can come out and play?
public sealed partial class C7_L23
{
    const float Broad = 444, High = 370;

    public Node V3()
    {
        // These lines are both shown and handed to Spoken, so what is read and what is heard come
        // from one constant and can't drift apart.
        const string ask = "Who can come and play?";
        const string busy = "Yes, I'm busy. Come back later!", notBusy = "Busy? Me? No!";
        const string free = "Yes, I'm free. Let's play!", notFree = "Sorry, I'm not free now.";
        (string Name, string Voice, Node Waits, Node Found)[] windows =
        [
            ("busy Mum", "mum", AsOne(Inside("mum", 30, Pose.Phone), Pic("🧺", -150, -115, 150)), AsOne(Inside("mum", 30, Pose.Phone).Feels(Feeling.Worried), Pic("🧺", -150, -115, 150), Pic("🧦", -150, 100, 110).Moves(-150, 20, .1f, .4f))),
            ("free Panda", "panda", Hammock(0, -10, 390), AsOne(Pic("hammock", 0, -10, 390), Inside("panda", 0, Pose.Cheer))),
            ("busy Mei", "mei", AsOne(Inside("mei", -20, Pose.Write), Pic("📚", 160, -110, 130)), AsOne(Inside("mei", -20, Pose.Write).Feels(Feeling.Effort), Pic("📚", 160, -110, 130), Pic("📚", 160, 0, 130).Comes(.2f))),
            ("free Grandma", "grandma", Inside("grandma", 0, Pose.Hold, "☕"), AsOne(Inside("grandma", 0, Pose.Cheer), Pic("⚽", 150, -110, 130))),
            ("free Snail", "snail", AsOne(Friend("snail", -40, size: .95f, y: -180), Pic("🥤", 155, -110, 140)), AsOne(Friend("snail", -40, size: .95f, y: -180).Feels(Feeling.Laughs), Pic("⚽", 150, -110, 130))),
            ("busy Grandpa", "grandpa", AsOne(Inside("grandpa", -40, Pose.Hold, "🔧"), Pic("📻", 140, -110, 150)), AsOne(Inside("grandpa", -40, Pose.Hold, "🔧").Feels(Feeling.Worried), Pic("📻", 140, -110, 150), Pic("💥", 140, 0, 130).Comes(.2f))),
            ("free Fox", "fox", AsOne(Inside("fox", 30, Pose.Kick), Pic("⚽", -145, -100, 130)), AsOne(Inside("fox", 0, Pose.Cheer), Pic("⚽", 150, -110, 130))),
            ("busy baker", "dad", AsOne(Inside(BakerHead, 20, Pose.Carry, "🥖").Feels(Feeling.Effort), Pic("🥖", -140, -30, 130), Pic("🥖", -130, -80, 130), Pic("dough", -140, -130, 150), Pic("dough", 165, -130, 130)), AsOne(Inside(BakerHead, 20, Pose.Carry, "🥖").Feels(Feeling.Worried), Pic("smoke", -150, 20, 210), Pic("🔥", -150, -120, 140).Comes(.3f))),
        ];
        var part = new C7_L23_V3
        {
            askStr = ask,
            askClip = Spoken(ask, "jun"),
            r_busy_str = busy,
            w_busy_str = notBusy,
            r_free_str = free,
            w_free_str = notFree,
        };
        // Made into an array at once, since the same nodes go into the data and onto the page. A
        // lazy sequence would build a second set, and Answer, which looks for the tapped node
        // itself, would find no clip for it.
        Node[] people = [.. windows.Zip(InRows(windows.Length, 4, Broad + 18, High + 22, 0, 18), (w, at) => Window(w.Name, at, w.Waits, w.Found))];
        part.data = [.. windows.Zip(people, (w, person) => new C7_L23_V3_Data
        {
            id = person,
            busy_clip = Spoken(w.Name.StartsWith("busy", StringComparison.Ordinal) ? busy : notBusy, w.Voice),
            free_clip = Spoken(w.Name.StartsWith("free", StringComparison.Ordinal) ? free : notFree, w.Voice),
        })];
        return ToldThenTapped.Of(part, Place.Street,
            [
                ("jun", "This side of the street is full of noise.", Page(Place.Street,
                    Friend("jun", -720, Pose.Ears, 1),
                    Friend("grandpa", -250, Pose.Hold, 1, holds: "🔧"),
                    Pic("📻", 60, -230, 260),
                    Pic("💥", 60, -60, 190).Comes(.6f),
                    Friend("mei", 560, Pose.PlayTheTrumpet, 1.1f),
                    Pic("🎶", 260, 330, 190).Comes(.9f))),
                ("jun", "That side is very quiet.", Page(Place.Street,
                    Friend("jun", -680, Pose.Hush, 1),
                    Hammock(0, -90, 700),
                    Friend("🐈", 600, Pose.Sleep, 1.1f))),
                ("jun", "Look in the windows. Who is busy?", View(Place.Street, 1.4f, 200, 60,
                    Friend("jun", -420, Pose.UseATelescope, 1.3f, -420).FacingRight(),
                    Window("window", new(420, 90), AsOne(Inside("fox", 0, Pose.Hold, "⚽"))).Sized(1.5f))),
            ],
            people,
            ("Find three people who are busy.", "busy"),
            ("Now find three who are free.", "free"));
    }

    // One sees them from their belts up.
    static Node Inside(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, who is "mum" or BakerHead ? .56f : .66f, -235, holds);

    static Node Window(string name, Vector2 at, Node waits, params IEnumerable<IPiece?> found)
    {
        // The wall is 444 by 370 behind a room of 414 by 340, so it reaches past the rounded mask
        // on each side and leaves no gap.
        static Node Room(IEnumerable<IPiece?> there) => Group("room", 0, 0, Broad - 30, High - 30, [new Mask { Radius = 18 }, Flat("wall", 0, 0, Broad, High, "#FFEFC2", 0), .. there]);
        // Built around 0, 0 and moved as a whole at the end, so a scene is drawn in the window's
        // own measures wherever the window hangs.
        var spot = Spot(name, 0, 0, Broad, High, Room([waits]), Room(found));
        // The frame goes in beneath the two rooms. Being 30 larger each way, it shows as a rim of
        // 15 around them.
        spot.Add(Box(0, 0, Broad, High, 26, "#A9704A", "#8F5B3A"), 0);
        return spot.At(at.X, at.Y);
    }
}
