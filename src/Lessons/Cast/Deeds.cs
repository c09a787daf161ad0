/*
 * Keeps the moments of poses that busy the whole figure, and chooses among them. A deed is one
 * Moment or a chain made with Then, whose function changes the moment before by `with`, so what it
 * doesn't name carries on. With picks a pose to suit a thing in the hands; Of gives a pose's
 * moments and turns to Gestures.Plain when the table has none; Together sets out two roles for the
 * poses that TakesTwo names. The table is shared, so variants are made as copies. Pedalling runs
 * while the table is being built, so it can't rely on static fields that stand below it.
 */
using static Kestova.Lessons.Feeling;
using static Kestova.Lessons.Furniture;
using static Kestova.Lessons.Layer;
using static Kestova.Lessons.Prop;
using static Kestova.Lessons.Way;

namespace Kestova.Lessons;

/// <summary>
/// What each pose looks like, in the measures of <see cref="Bones"/>: (elbow, hand) of the near arm and of the far one, (knee, foot) of both legs.
/// What isn't named is as in standing. A deed's moments follow each other, and each names only what changes.
/// </summary>
static class Deeds
{
    // Whoever does one of these goes on with it, and only the face answers.
    static readonly Dictionary<Pose, Moment> deeds = new()
    {
        [Pose.Sit] = new((-150, 210, -76, 132), (150, 210, 76, 132), (-62, 92, -54, 23), (62, 92, 54, 23)) { Lift = 34, Way = Stays, Legs = Front },
        [Pose.Sleep] = new((-150, 230, -104, 290), (150, 210, 34, 186), (-104, 84, -100, 26), (-62, 74, -64, 14))
        {
            Turn = 90, Nod = -44, At = new(40, -106), Face = Asleep, Way = Stays, Far = Front, HasTail = false, Covers = 430, IsShort = true,
        },

        // With the whole body.
        [Pose.Run] = new Moment((-160, 180, -150, 262), (150, 160, 184, 196), (-96, 112, -128, 48), (66, 92, 130, 76))
        {
            Lift = 12, Lean = 12, Face = Happy, Seconds = .17f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-150, 160, -170, 170), FarArm = (176, 190, 160, 266), NearLeg = (0, 84, 84, 70), FarLeg = (-40, 120, -70, 34), Lift = 4,
        }),
        [Pose.Jump] = new Moment((-160, 180, -150, 120), (160, 180, 150, 120), (-100, 70, -56, 23), (100, 70, 56, 23))
        {
            Lift = -38, Seconds = .35f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-170, 240, -150, 360), FarArm = (170, 240, 150, 360), NearLeg = (-96, 100, -84, 34), FarLeg = (96, 100, 84, 34),
            Lift = 0, At = new(0, 96), Face = Happy, Tells = true,
        }),
        [Pose.Kick] = new Moment((-150, 240, -176, 230), (150, 230, 180, 250), (0, 90, 56, 74), (46, 80, 30, 23))
        {
            Lean = 6, Seconds = .3f, Way = Stays,
            InFront = [Own("⚽", -150, 44, 88)],
        }.Then(m => m with
        {
            NearArm = (-150, 230, -176, 280), FarArm = (150, 230, 184, 210), NearLeg = (-90, 130, -150, 96), FarLeg = (40, 80, 36, 23),
            Lean = -12, Face = Happy, Seconds = .5f, Tells = true,
            InFront = [Own("⚽", -262, 150, 88), Line(-214, 132, -186, 122, 6, wind), Line(-212, 160, -178, 160, 6, wind)],
        }).Then(m => m with
        {
            NearLeg = (-46, 80, -46, 23), FarLeg = (46, 80, 46, 23), Lean = 0, Looks = new(-7, -3), Seconds = .6f, InFront = [],
        }),
        [Pose.Throw] = new Moment((-176, 250, -140, 372), (150, 220, 176, 240), (-60, 84, -70, 36))
        {
            Lean = -12, Looks = new(-5, -2), Seconds = .35f, Way = Stays,
            InNearHand = [Own("🥎", -6, 34, 72)],
        }.Then(m => m with
        {
            NearArm = (-130, 250, -200, 300), FarArm = (150, 200, 150, 150), NearLeg = (-70, 84, -84, 23), FarLeg = (46, 80, 66, 23),
            Lean = 14, Face = Happy, Seconds = .5f, Tells = true,
            InNearHand = [],
            InFront = [Own("🥎", -310, 400, 72), Line(-264, 376, -230, 356, 6, wind), Line(-276, 366, -242, 342, 6, wind)],
        }),
        [Pose.Catch] = new Moment((-190, 330, -74, 500), (190, 330, 74, 500), (-66, 80, -66, 23), (66, 80, 66, 23))
        {
            Looks = new(0, -6), Face = Surprised, Seconds = .6f, Way = Stays, Far = Front,
            InFront = [Own("🏀", 0, 610, 110), Line(-20, 690, -20, 720, 6, wind), Line(20, 690, 20, 720, 6, wind)],
        }.Then(m => m with
        {
            NearArm = (-165, 170, -62, 196), FarArm = (165, 170, 62, 196), Looks = default, Face = Happy,
            InFront = [],
            Chest = [Own("🏀", 0, 196, 120)],
        }),
        [Pose.Juggle] = new Moment((-180, 190, -150, 214), (180, 190, 150, 280))
        {
            Looks = new(0, -6), Face = Happy, Seconds = .22f, Way = Stays, Far = Front,
            InNearHand = [Own("🔴", -6, 46, 84)],
            InFront = [Own("🟡", -84, 610, 84), Own("🔵", 158, 486, 84)],
        }.Then(m => m with
        {
            NearArm = (-180, 190, -150, 280), FarArm = (180, 190, 150, 214),
            InNearHand = [], InFarHand = [Own("🔵", 6, 46, 84)],
            InFront = [Own("🔴", -158, 486, 84), Own("🟡", 84, 610, 84)],
        }),
        [Pose.Push] = new Moment((-110, 210, -150, 273), (10, 160, -171, 206), (-20, 90, 10, 23), (90, 90, 140, 26))
        {
            Lean = 24, Face = Effort, Seconds = .5f, Far = Mid,
            Behind = [Own("📦", -318, 112, 250)],
        }.Then(m => m with { At = new(-22, 0), Behind = [Own("📦", -340, 112, 250)] }),
        [Pose.Pull] = new Moment((-99, 130, -148, 126), (0, 150, -90, 149), (-80, 90, -104, 23), (20, 90, -10, 23))
        {
            Lean = -24, Face = Effort, Seconds = .5f, Way = Backs, Far = Mid,
            Behind = [Own("🪨", -370, 90, 190)],
            OverBody = [Rod(-350, 150, -60, 186, 10, "#E8C98F")],
        }.Then(m => m with { At = new(18, 0), Lean = -28, Behind = [Own("🪨", -352, 90, 190)], OverBody = [Rod(-332, 150, -34, 178, 10, "#E8C98F")] }),
        [Pose.Carry] = new Moment((-176, 170, -88, 128), (176, 170, 88, 128), (-66, 90, -76, 44), (50, 84, 60, 23))
        {
            Looks = new(-5, 0), Seconds = .3f, Near = Around, Far = Around,
            Chest = [Held("📦", 212, .2f)],
        }.Then(m => m with { NearLeg = (-50, 84, -60, 23), FarLeg = (66, 90, 76, 44) }),
        [Pose.Climb] = new Moment((-204, 262, -148, 420), (196, 176, 148, 310), (-110, 110, -80, 62), (56, 70, 62, -28))
        {
            At = new(0, 90), Looks = new(0, -6), Seconds = .4f, Way = Stays, Far = Front, HasShadow = false,
            Behind = [Made("ladder", 0, 330)],
        }.Then(m => m with
        {
            NearArm = (-196, 176, -148, 290), FarArm = (204, 262, 148, 400), NearLeg = (-56, 70, -62, -58), FarLeg = (110, 110, 80, 32), At = new(0, 120),
        }),
        [Pose.Crawl] = new Moment((-120, 230, -177, 249), (0, 300, -197, 326), (0, -40, 110, -17), (60, -40, 150, -17))
        {
            Lean = 76, Nod = -70, At = new(90, 40), Head = new(20, 0), Face = Happy, Seconds = .35f, Way = Goes, IsShort = true,
        }.Then(m => m with
        {
            NearArm = (-120, 250, -187, 299), FarArm = (0, 280, -187, 276), NearLeg = (40, -40, 150, -17), FarLeg = (20, -40, 110, -17), Nod = -66,
        }),
        [Pose.Swim] = new Moment((-76, 384, -171, 435), (80, 228, 114, 126), (-10, 70, 10, 10), (50, 70, 70, 10))
        {
            Turn = 50, Nod = -46, At = new(60, -90), Face = Happy, Seconds = .5f, Way = Goes, Near = Mid, HasTail = false, HasShadow = false, IsShort = true,
            Surface = [Water(20, 94, 690)],
        }.Then(m => m with
        {
            NearArm = (-44, 268, -108, 266), FarArm = (130, 231, 208, 231), NearLeg = (0, 70, 34, 10), FarLeg = (40, 70, 46, 10), Nod = -50,
            At = new(60, -80), Surface = [Water(10, 88, 690)],
        }),
        [Pose.Dive] = new Moment((-140, 370, -50, 520), (140, 370, 40, 520), (-36, 70, -26, 0), (36, 70, 26, 0))
        {
            Turn = 138, Nod = -120, At = new(40, 150), Face = Happy, Seconds = .5f, Way = Goes, Far = Front, HasShadow = false, IsShort = true,
            InFront = [Water(0, 60, 640)],
        }.Then(m => m with { Turn = 146, At = new(36, 128) }),
        [Pose.Dance] = new Moment((-176, 250, -150, 370), (160, 190, 190, 230), (-70, 90, -60, 23), (90, 110, 120, 70))
        {
            Lean = 8, Nod = -8, Face = Happy, Seconds = .4f, Way = Goes,
        }.Then(m => m with
        {
            NearArm = (-160, 190, -190, 230), FarArm = (176, 250, 150, 370), NearLeg = (-90, 110, -120, 70), FarLeg = (70, 90, 60, 23), Lean = -8, Nod = 8,
        }),
        [Pose.Clap] = new Moment((-170, 190, -20, 226), (170, 190, 20, 226))
        {
            Face = Happy, Seconds = .18f, Far = Front,
            InFront =
            [
                Line(-56, 262, -80, 286, 6, "#FFB02E"), Line(56, 262, 80, 286, 6, "#FFB02E"), Line(-66, 230, -98, 232, 6, "#FFB02E"),
                Line(66, 230, 98, 232, 6, "#FFB02E"),
            ],
        }.Then(m => m with { NearArm = (-180, 200, -100, 236), FarArm = (180, 200, 100, 236), InFront = [] }),
        [Pose.Bow] = new Moment((-130, 190, -34, 196), (140, 200, 70, 190), (-36, 80, -30, 23), (46, 80, 36, 23))
        {
            Lean = 50, Nod = -22, Face = Content, Seconds = .9f, Way = Stays,
        }.Then(m => m with { Lean = 8, Nod = 0, Seconds = .5f }),
        [Pose.Kneel] = new((-170, 210, -110, 196), (150, 190, 100, 160), (-150, 154, -112, 23), (20, -22, 128, 24)) { Lift = -66, Way = Stays },
        [Pose.Fall] = new Moment((-170, 260, -190, 350), (170, 260, 180, 340), (-90, 110, -110, 50), (30, 60, 70, 14))
        {
            Turn = -58, Nod = 30, At = new(0, 50), Shadow = 60, Face = Scared, Seconds = .2f, Way = Stays, IsShort = true,
            Behind = [Own("🍌", -130, 20, 80)],
            InFront = [Line(-200, 200, -230, 170, 7, wind), Line(-190, 240, -226, 226, 7, wind)],
        }.Then(m => m with { NearArm = (-180, 250, -206, 290), FarArm = (190, 280, 150, 390), NearLeg = (-80, 90, -120, 30), FarLeg = (20, 80, 60, 40) }),
        [Pose.SitOnTheGround] = new((-150, 210, -140, 130), (150, 210, 140, 130), (-112, 62, -128, 26), (112, 62, 128, 26))
        {
            Lift = -84, Lean = -4, Face = Surprised, Way = Stays, Legs = Front, IsShort = true,
        },
        [Pose.Lie] = new Moment((-150, 330, -70, 400), (130, 320, 60, 400), (-110, 80, -66, 20), (0, 70, -40, 2))
        {
            Turn = 84, Nod = -30, At = new(60, -96), Face = Content, Seconds = .7f, Way = Stays,
            Near = Back, HasTail = false, Covers = 430, IsShort = true,
            Behind = [Made("grass", 20, -2) with { IsForCards = true }],
        }.Then(m => m with { NearLeg = (-110, 80, -70, 40), Nod = -26 }),

        // At home and at school.
        [Pose.Read] = new Moment((-160, 170, -74, 152), (160, 170, 74, 152), (-66, 92, -56, 23), (66, 92, 56, 23))
        {
            Lift = 34, Head = new(0, -8), Looks = new(-4, 8), Seconds = .9f, Way = Stays, Far = Front, Legs = Front,
            Behind = [Made("stool", 0, 77)],
            Chest = [Own("📖", 0, 158, 170)],
        }.Then(m => m with { Looks = new(4, 8) }),
        [Pose.Write] = new Moment((-160, 170, -34, 196), (160, 180, 72, 184))
        {
            Head = new(0, -8), Looks = new(-3, 7), Seconds = .3f, Way = Stays, Far = Front, IsShort = true,
            Chest = [Made("table", 0, 85), Form(Color.White, "M -86 -184 L 70 -184 L 84 -164 L -100 -164 Z")],
            InNearHand = [Own("✏️", 22, 30, 92)],
        }.Then(m => m with { NearArm = (-150, 170, -6, 190), Looks = new(1, 7) }),
        [Pose.Draw] = new Moment((-130, 240, -196, 290))
        {
            Looks = new(-6, 0), Face = Happy, Seconds = .35f, Way = Stays,
            Behind =
            [
                Made("easel", -262, 215), Form("#F2647A", "M -330 -300 L -290 -345 L -250 -300", 8), Form("#3D9BFF", "M -322 -300 V -240 H -258 V -300 Z", 8),
                Form("#57C568", "M -348 -226 H -200", 8), Form(sun, "M -232 -340 A 16 16 0 1 1 -231 -340", 8),
            ],
            InNearHand = [Pic("🖍️", -24, -22, 90, turn: 90)],
        }.Then(m => m with { NearArm = (-130, 220, -214, 262) }),
        [Pose.Paint] = new Moment((-130, 240, -196, 290), (150, 180, 96, 190))
        {
            Looks = new(-6, 0), Face = Happy, Seconds = .4f, Way = Stays, Far = Front,
            Behind =
            [
                Made("easel", -262, 215), Oval(-300, 340, 30, 24, sun), Oval(-250, 300, 36, 26, "#F2647A"), Oval(-310, 270, 34, 24, "#3D9BFF"),
                Oval(-240, 246, 30, 18, "#57C568"),
            ],
            InNearHand = [Pic("🖌️", -26, -4, 100, mirrored: true)],
            InFarHand = [Pic("🎨", 24, 6, 130)],
        }.Then(m => m with { NearArm = (-130, 250, -206, 330) }),
        [Pose.Type] = new Moment((-160, 180, -46, 216), (160, 180, 52, 204))
        {
            Looks = new(-6, 2), Seconds = .15f, Way = Stays, Far = Front, HasTail = false, IsShort = true,
            Chest = [Made("table", -46, 85), Pic("🖥️", -154, 250, 170), Made("keyboard", 0, 174)],
        }.Then(m => m with { NearArm = (-160, 180, -36, 202), FarArm = (160, 180, 62, 216) }),
        [Pose.Cook] = new Moment((-150, 190, -171, 319), (150, 180, 112, 160))
        {
            Lean = 6, Looks = new(-5, 4), Face = Happy, Seconds = .4f, Way = Stays,
            OverBody = [Made("small stove", -225, 69), Made("open pot", -225, 181)],
            InFront = [Made("open pot front", -225, 181), Form("#FFFFFFB0", "M -290 -262 q -14 -18 0 -34 t 0 -34", 10)],
            InNearHand = [Rod(0, 20, 8, -120, 14, pine)],
        }.Then(m => m with
        {
            NearArm = (-160, 190, -225, 325),
            InFront = [Made("open pot front", -225, 181), Form("#FFFFFFB0", "M -290 -268 q 14 -18 0 -34 t 0 -34", 10)],
            InNearHand = [Rod(0, 20, -10, -120, 14, pine)],
        }),
        [Pose.Eat] = new Moment((-176, 190, -96, 250), (150, 180, 100, 150))
        {
            Looks = new(-5, 5), Face = Hungry, Seconds = .5f, IsAtMouth = true,
            InNearHand = [Own("🥪", 12, 46, 136)],
        }.Then(m => m with { NearArm = (-172, 190, -66, 256), Nod = 5, Looks = default, Face = Content, Seconds = .3f })
        .Then(m => m with
        {
            NearArm = (-180, 170, -128, 204), Nod = 0, Face = Chews, Seconds = .6f, Takes = true, Tells = true, IsAtMouth = false,
            InFront = [Crumbs("🥪", -30, 222)],
        }).Then(m => m with { Nod = -5, Seconds = .5f, Takes = false, Tells = false, InFront = [Crumbs("🥪", -40, 96)] }),
        [Pose.Drink] = new Moment((-190, 190, -122, 268), (150, 190, 108, 156))
        {
            Nod = -8, Face = Drinks, Seconds = .8f, Takes = true, IsAtMouth = true,
            InNearHand = [Drink("glass of orange juice", 28, 34, 176, turn: 48)],
        }.Then(m => m with
        {
            Nod = -15, Seconds = 1.3f,
            InNearHand = [Drink("glass of orange juice", 28, 40, 176, turn: 58)],
        }).Then(m => m with
        {
            NearArm = (-176, 170, -136, 176), Nod = 0, Face = Yummy, Seconds = .9f, Takes = false, IsAtMouth = false,
            InNearHand = [Drink("glass of orange juice", -14, 36, 176)],
        }),
        [Pose.Sweep] = new Moment((-170, 160, -104, 164), (120, 170, -56, 212))
        {
            Lean = 10, Looks = new(-4, 6), Seconds = .45f, Far = Front,
            InFront = [Pic("💨", -262, 50, 74, mirrored: true)],
            InNearHand = [Own("🧹", -54, -54, 250)],
        }.Then(m => m with
        {
            NearArm = (-150, 160, -64, 170), FarArm = (140, 180, -23, 238), Lean = -2,
            InFront = [],
            InNearHand = [Own("🧹", -26, -40, 250, turn: -14)],
        }),
        [Pose.Wash] = new Moment((-150, 190, -206, 226), (20, 160, -176, 214))
        {
            Lean = 8, Looks = new(-5, 6), Face = Happy, Seconds = .25f, Way = Stays, Far = Mid,
            Behind = [Made("washbasin", -223, 144), Line(-220, 262, -220, 190, 12, "#7FC4FF")],
            InFront = Foam(0),
        }.Then(m => m with { NearArm = (-150, 190, -186, 232), FarArm = (20, 160, -196, 210), InFront = Foam(9) }),
        [Pose.BrushTeeth] = new Moment((-180, 210, -92, 276), (150, 180, 92, 190))
        {
            Face = Happy, Seconds = .18f, Far = Front,
            BeforeFace = [Oval(-8, 266, 9, 8, Color.White), Oval(10, 260, 7, 6, Color.White), Oval(24, 268, 6, 5, Color.White)],
            InNearHand = [Pic("🪥", 44, 12, 130, mirrored: true)],
            InFarHand = [Pic("🥛", 6, 34, 90)],
        }.Then(m => m with { NearArm = (-186, 210, -114, 282) }),
        [Pose.Comb] = new Moment((-210, 300, -136, 440), (170, 190, 150, 270))
        {
            Looks = new(6, 0), Face = Happy, Seconds = .45f, Far = Front,
            InNearHand = [Made("comb", 48, -8)],
            InFarHand = [Pic("🪞", 10, 50, 120)],
        }.Then(m => m with { NearArm = (-210, 280, -150, 372) }),
        [Pose.SleepInBed] = new Moment((-70, 180, -30, 170), (70, 180, 30, 170), (-20, 80, -24, 23), (20, 80, 24, 23))
        {
            Turn = 88, Nod = -24, At = new(80, -34), Face = Asleep, Seconds = 1, Way = Stays, Near = Back, HasTail = false, HasShadow = false, IsShort = true,
            Behind = [Made("wooden bed", 48, 158)],
            InFront = [Pic("💤", -10, 380, 110), Made("blanket", 194, 150)],
        }.Then(m => m with { InFront = [Pic("💤", 14, 410, 134), Made("blanket", 194, 150)] }),
        [Pose.WakeUp] = new Moment((-190, 300, -150, 440), (190, 300, 150, 440))
        {
            Nod = 4, Face = Tired, Seconds = .9f,
            InFront = [Pic("☀️", 250, 480, 110) with { IsForCards = true }],
        }.Then(m => m with { NearArm = (-200, 260, -186, 370), FarArm = (200, 260, 186, 370), Nod = -6, Lift = -6 }),
        [Pose.Knock] = new Moment((-150, 220, -186, 300))
        {
            Lean = 6, Seconds = .2f, Way = Stays,
            Behind = [Made("door", -245, 237) with { MayStandThere = true }],
            InFront = [Form(loud, "M -232 -340 L -256 -362 M -240 -306 L -270 -306 M -204 -352 L -208 -384", 7)],
        }.Then(m => m with { NearArm = (-170, 200, -140, 290), Lean = 0, InFront = [] }),
        [Pose.OpenADoor] = new((-140, 170, -174, 186))
        {
            Lean = -4, Face = Happy, Way = Stays,
            Behind = [Made("open door", -305, 220)],
        },

        // Outside.
        [Pose.Dig] = new Moment((-119, 185, -128, 146), (56, 177, -41, 210))
        {
            Lean = 16, Face = Effort, Seconds = .6f, Way = Stays, Far = Front,
            OverBody = [Spade(-176, 50, -52)],
            InFront = [Made("earth", -250, 14)],
        }.Then(m => m with
        {
            NearArm = (-152, 185, -142, 171), FarArm = (88, 193, -42, 189), Lean = -2, Face = Feeling.None,
            Behind = [Made("earth", -250, 10)],
            OverBody = [Spade(-236, 186, -2)],
            InFront = [Made("earth", -268, 212, size: .4f)],
        }),
        [Pose.Plant] = new Moment((-82, 233, -159, 203), (-28, 162, -124, 157), (-100, 84, -96, 23), (50, 14, 120, 20))
        {
            Lift = -56, Lean = 26, Nod = -16, Face = Content, Seconds = .4f, Way = Stays, Far = Mid, IsShort = true,
            InFront = [Own("🌱", -176, 44, 120)],
        }.Then(m => m with { NearArm = (-82, 243, -149, 223), FarArm = (-28, 172, -114, 177), Lean = 22 }),
        [Pose.Water] = new Moment((-140, 200, -150, 226))
        {
            Face = Happy, Seconds = .5f,
            Behind = [Own("🌷", -290, 60, 130)],
            InFront = Drops(150),
            InNearHand = [Made("watering can", -62, -39, turn: -24)],
        }.Then(m => m with { InFront = Drops(126) }),
        [Pose.Pick] = new Moment((-180, 300, -140, 440), (160, 180, 116, 170))
        {
            Looks = new(-5, -6), Face = Happy, Seconds = .6f, Way = Stays, Far = Front,
            Behind =
            [
                Pic("scenery/oak", -310, 375, 780), Pic("🍎", -210, 440, 92),
            ],
            InNearHand = [Pic("🍎", 0, 34, 96)],
            InFarHand = [Pic("🧺", 14, -44, 150)],
        }.Then(m => m with { NearArm = (-180, 270, -150, 390) }),
        [Pose.Fish] = new Moment((-130, 190, -130, 206), (30, 150, -70, 190))
        {
            Face = Happy, Seconds = .6f, Way = Stays, Far = Mid,
            InFront = [Own("🐟", -304, 130, 100, turn: 70), Water(-304, 30, 300)],
            InNearHand = [Rod(50, -24, -150, 210, 13, pine), Form(Color.SoftInk, "M -150 -210 L -174 40", 4)],
        }.Then(m => m with
        {
            NearArm = (-130, 200, -126, 228), FarArm = (30, 160, -66, 212), Lean = -3,
            InFront = [Own("🐟", -304, 160, 100, turn: 50), Water(-304, 30, 300)],
        }),

        // On the way.
        [Pose.Row] = new Moment((-170, 180, -88, 196), (170, 180, 88, 196))
        {
            Lean = 6, At = new(0, 20), Face = Happy, Seconds = .6f, Way = Goes, Far = Front, HasTail = false, HasShadow = false, IsShort = true,
            Behind = [Made("rowing boat", 0, 95)],
            OverBody = [Made("rowing boat front", 0, 95)],
            InFront = [Water(0, 40, 680)],
            InNearHand = Oar(-1, 150),
            InFarHand = Oar(1, 150),
        }.Then(m => m with
        {
            NearArm = (-160, 170, -78, 184), FarArm = (160, 170, 78, 184), Lean = -2, At = new(0, 16), InFront = [Water(10, 36, 680)], InNearHand = Oar(-1, 100), InFarHand = Oar(1, 100),
        }),
        [Pose.RideABike] = new Moment((-130, 190, -140, 150), (40, 130, -100, 140))
        {
            At = new(26, 96), Face = Happy, Seconds = .14f, Way = Goes, Far = Mid, Legs = Mid, HasShadow = false,
            InFront = [Line(250, 230, 300, 230, 7, wind), Line(240, 180, 310, 180, 7, wind)],
        }.Pedalling(0).Then(m => m.Pedalling(.25f)).Then(m => m.Pedalling(.5f)).Then(m => m.Pedalling(.75f)),
        [Pose.RideAHorse] = new Moment((-120, 180, -110, 190), (160, 210, 150, 300), (-84, 84, -60, 6))
        {
            Size = .8f, At = new(44, 108), Face = Happy, Seconds = .25f, Way = Goes, Far = Front, Legs = Mid, HasShadow = false, IsShort = true,
            Seat = [Own("🐎", 0, 200, 470)],
            OverBody = [Form("#C0453A", "M -46 -320 Q -110 -300 -150 -300", 9)],
        }.Then(m => m with { At = new(44, 130), Lean = 6, Seat = [Own("🐎", 0, 212, 470, turn: -5)] }),
        [Pose.Drive] = new Moment((-140, 190, -112, 226), (40, 140, -62, 190), (-24, 84, -10, 50), (24, 84, 30, 50))
        {
            At = new(34, 30), Face = Happy, Seconds = .25f, Way = Goes, Far = Mid, HasTail = false, HasShadow = false, IsShort = true,
            Behind = [Made("car", -15, 86)],
            OverBody = [Made("steering wheel", -92, 226)],
            InFront = [Made("car front", -15, 86), Line(250, 170, 300, 170, 7, wind), Line(244, 120, 310, 120, 7, wind)],
        }.Then(m => m with { At = new(34, 38), Lean = 3 }),
        [Pose.Ski] = new Moment((-150, 150, -150, 206), (150, 190, 168, 220), (-90, 90, -50, 26), (0, 84, 40, 26))
        {
            Lift = -16, Lean = 20, Turn = 8, At = new(0, 24), Face = Happy, Seconds = .4f, Way = Goes, HasShadow = false, IsShort = true,
            Behind = [Made("snow", 22, 14, turn: -8), Made("ski", 62, 56, turn: -8), Made("ski", -40, 20, turn: -8)],
            InFront = [Pic("❄️", -240, 330, 44), Pic("❄️", 230, 430, 40)],
            InNearHand = [Rod(0, 30, 60, -190, 10, steel)],
            InFarHand = [Rod(-10, 30, 40, -190, 10, steel)],
        }.Then(m => m with { Lift = -32, Lean = 26 }),
        [Pose.Skate] = new Moment((-160, 230, -196, 250), (160, 230, 196, 270), (-50, 90, -40, 44), (90, 110, 160, 100))
        {
            Lean = 16, Face = Happy, Seconds = .6f, Way = Goes,
            Behind = [Made("ice", 0, 0)],
            InFront =
            [
                Rod(-66, 6, -66, 24, 9, steel), Rod(-14, 6, -14, 24, 9, steel), Rod(-92, 6, 12, 6, 11, steel),
                Rod(134, 62, 134, 80, 9, steel), Rod(186, 62, 186, 80, 9, steel), Rod(108, 62, 212, 62, 11, steel),
            ],
        }.Then(m => m with { NearArm = (-160, 250, -190, 300), FarArm = (170, 220, 200, 220), Lean = 10 }),
        [Pose.Walk] = new Moment((-150, 190, -166, 176), (120, 180, 60, 172), (-74, 90, -96, 34), (52, 84, 78, 30))
        {
            Face = Happy, Seconds = .4f,
        }.Then(m => m with { NearArm = (-120, 180, -60, 172), FarArm = (150, 190, 166, 176), NearLeg = (4, 84, 40, 30), FarLeg = (-8, 92, -52, 38), Lift = -6 }),
        [Pose.Fly] = new Moment((-150, 300, -216, 344), (150, 300, 216, 344), (-30, 84, 6, 36), (50, 84, 86, 40))
        {
            Lean = 10, At = new(0, 110), Face = Happy, Seconds = .28f, Way = Goes,
        }.Then(m => m with { NearArm = (-160, 220, -222, 186), FarArm = (160, 220, 222, 186), At = new(0, 136) }),

        // Music, and whatever else ears, eyes and mouths do.
        [Pose.Sing] = new Moment((-150, 190, -40, 214), (170, 230, 190, 290))
        {
            Lean = 3, Nod = 5, Face = Sings, Seconds = .5f,
            InFront = [Pic("🎵", -170, 400, 80), Pic("🎶", 180, 450, 90)],
        }.Then(m => m with { FarArm = (170, 240, 180, 330), Lean = -3, Nod = -5, InFront = [Pic("🎵", -184, 430, 90), Pic("🎶", 196, 480, 100)] }),
        [Pose.Drum] = new Moment((-180, 190, -112, 262), (180, 190, 92, 206))
        {
            Face = Happy, Seconds = .2f, Far = Front,
            InFront = [Made("drum", 0, 90)],
            InNearHand = Drumstick(96, -74),
            InFarHand = Drumstick(-60, -40),
        }.Then(m => m with
        {
            NearArm = (-180, 190, -92, 206), FarArm = (180, 190, 112, 262),
            InNearHand = Drumstick(60, -40),
            InFarHand = Drumstick(-96, -74),
        }),
        [Pose.PlayTheGuitar] = new Moment((-190, 180, -46, 172), (190, 200, 124, 262), (-60, 80, -60, 23))
        {
            Nod = -6, Face = Happy, Seconds = .25f, Far = Front,
            Chest = [Own("🎸", 24, 196, 280)],
        }.Then(m => m with { NearArm = (-190, 190, -34, 206), Nod = 4 }),
        [Pose.PlayTheViolin] = new Moment((-190, 170, -84, 204), (190, 200, 172, 272))
        {
            Nod = -10, Head = new(-8, 4), Face = Content, Seconds = .6f, Far = Front,
            Chest = [Own("🎻", 92, 252, 190, turn: 18)],
            InNearHand = [Rod(-24, -24, 190, 126, 9, walnut), Line(-16, -28, 196, 118, 3, "#FFF3EA")],
        }.Then(m => m with { NearArm = (-190, 160, -122, 178), Lean = 4 }),
        [Pose.PlayThePiano] = new Moment((-170, 190, -92, 204), (170, 190, 70, 214))
        {
            Face = Content, Seconds = .3f, Way = Stays, Far = Front, IsShort = true,
            Chest = [Made("small piano", 0, 91)],
            InFront = [Pic("🎵", 190, 400, 70)],
        }.Then(m => m with { NearArm = (-170, 190, -76, 218), FarArm = (170, 190, 92, 202), Nod = 5, InFront = [Pic("🎵", 206, 430, 80)] }),
        [Pose.PlayTheTrumpet] = new Moment((-190, 236, -136, 318), (176, 190, 96, 160))
        {
            Nod = -4, Face = Content, Seconds = .5f,
            BeforeFace = [Own("🎺", -150, 316, 240, turn: -38, mirrored: true)],
            InFront = [Pic("🎵", -250, 440, 70)],
        }.Then(m => m with { NearArm = (-190, 246, -138, 332), Nod = -9, Lean = -4, InFront = [Pic("🎵", -276, 474, 84)] }),
        [Pose.PlayTheFlute] = new Moment((-190, 190, -112, 204), (180, 200, -40, 246))
        {
            Nod = 4, Face = Content, Seconds = .4f, Far = Front,
            BeforeFace = [Own("🪈", -76, 214, 210)],
            InFront = [Pic("🎵", 170, 420, 66)],
        }.Then(m => m with { NearArm = (-190, 180, -104, 214), Nod = -4, Lean = 4, InFront = [Pic("🎵", 186, 452, 78)] }),
        // The ear on the other side is turned away.
        [Pose.Phone] = new Moment((-150, 200, -84, 176), (206, 220, 134, 312))
        {
            Nod = 5, Face = Happy, Seconds = .7f, Speaks = true, Far = Front,
            InFarHand = [Own("📱", -8, 24, 96, turn: 10)],
        }.Then(m => m with { NearArm = (-170, 200, -176, 270), Nod = 0 }),
        // Its face is hidden only while the shutter clicks.
        [Pose.TakeAPhoto] = new Moment((-180, 180, -86, 192), (180, 180, 62, 192))
        {
            Face = Happy, Seconds = 1.2f, Far = Front,
            BeforeFace = [Own("📷", -12, 200, 150)],
        }.Then(m => m with
        {
            NearArm = (-190, 240, -92, 318), FarArm = (190, 240, 56, 318), Seconds = .7f, Tells = true,
            BeforeFace = [Own("📷", -18, 330, 156)],
            InFront = [Form(sun, "M -30 -450 V -484 M -86 -436 L -106 -464 M 26 -436 L 46 -464", 9)],
        }),
        [Pose.Listen] = new Moment((-206, 236, -152, 306))
        {
            Lean = 8, Nod = 6, Looks = new(-6, 0), Seconds = .5f,
            InFront = [Form(loud, "M -214 -290 Q -236 -330 -214 -370 M -244 -272 Q -276 -330 -244 -388", 8)],
        }.Then(m => m with { Lean = 11, InFront = [Form(loud, "M -214 -290 Q -236 -330 -214 -370", 8)] }),
        [Pose.UseATelescope] = new Moment((-180, 250, -136, 352), (150, 180, 100, 150))
        {
            Nod = -6, Seconds = .7f,
            BeforeFace = [Made("telescope", -138, 377, turn: 16)],
            InFront = [Pic("⭐", -340, 500, 74) with { IsForCards = true }],
        }.Then(m => m with { Lean = -3, InFront = [Pic("⭐", -340, 500, 92) with { IsForCards = true }] }),
        [Pose.Shelter] = new Moment((-190, 190, -204, 300), (150, 180, 100, 160))
        {
            Seconds = 1.2f, Behind = [Own("☂️", -118, 482, 430, turn: 22)],
        }.Then(m => m with { Lean = 2, Behind = [Own("☂️", -124, 486, 430, turn: 20)] }),
        [Pose.PointUp] = new Moment((-184, 290, -132, 430), (150, 180, 100, 160))
        {
            Looks = new(-5, -6), Face = Surprised, Seconds = .45f,
        }.Then(m => m with { NearArm = (-184, 270, -136, 402) }),
        [Pose.Shout] = new Moment((-180, 220, -78, 282), (180, 220, 78, 282))
        {
            Face = Shouts, Seconds = .35f, Far = Front,
            InFront = [Form(loud, "M -168 -268 Q -200 -320 -168 -372 M 168 -268 Q 200 -320 168 -372", 9)],
        }.Then(m => m with
        {
            Lean = 4,
            InFront = [Form(loud, "M -168 -268 Q -200 -320 -168 -372 M 168 -268 Q 200 -320 168 -372 M -206 -246 Q -250 -320 -206 -394 M 206 -246 Q 250 -320 206 -394", 9)],
        }),
        [Pose.Sneeze] = new Moment((-150, 180, -110, 210), (150, 190, 110, 200))
        {
            Lean = -12, Nod = 6, Face = Sneezes, Seconds = .7f, Speaks = true,
        }.Then(m => m with
        {
            NearArm = (-170, 190, -72, 262), FarArm = (170, 190, 60, 240), Lean = 20, Nod = 0, Speaks = false, Tells = true, Far = Front,
            InFront = [Pic("💨", -270, 250, 120, mirrored: true), Oval(-236, 310, 8, 8, "#8CCBFF"), Oval(-330, 200, 7, 7, "#8CCBFF")],
        }),
        [Pose.Cry] = new Moment((-190, 210, -86, 322), (190, 210, 86, 322)) { Nod = 4, Face = Cries, Seconds = .3f, Far = Front }
            .Then(m => m with { Lift = -7, Nod = 9 }),
        [Pose.Laugh] = new Moment((-170, 170, -50, 176), (170, 170, 56, 166)) { Lean = -10, Nod = 8, Face = Laughs, Seconds = .2f, Far = Front }
            .Then(m => m with { Lift = 5, Lean = -15, Nod = 3 }),

        // Two friends together. The taller one stoops.
        [Pose.Hug] = new Moment((-120, 180, -178, 196), (130, 170, 110, 150))
        {
            Lean = 8, Nod = -10, Head = new(10, 0), Face = Content, Seconds = .8f, Way = Stays, HasTail = false,
        }
            .Then(m => m with { Lean = 4 }),
        [Pose.HugBack] = new Moment((-120, 190, -150, 220)) { Lean = 4, Nod = -8, Head = new(8, 0), Face = Content, Seconds = .8f, Way = Stays }
            .Then(m => m with { Lean = 8 }),
        [Pose.ShakeHands] = new Moment((-110, 150, -160, 196)) { Face = Happy, Seconds = .25f, Way = Stays, Stoop = 30 }
            .Then(m => m with { NearArm = (-110, 140, -160, 170) }),
        [Pose.Whisper] = new Moment((-130, 200, -104, 290)) { Lean = 12, Looks = new(-5, 0), Seconds = .6f, Way = Stays, Speaks = true, Stoop = 60 }
            .Then(m => m with { Lean = 15 }),
        [Pose.HearASecret] = new Moment((-180, 230, -150, 160)) { Lean = 4, Looks = new(-6, 0), Face = Surprised, Seconds = .6f, Way = Stays, Stoop = 60 }
            .Then(m => m with { Nod = -4 }),
    };

    /// <summary>Its feet go round with the pedals.</summary>
    static Moment Pedalling(this Moment moment, float round)
    {
        // The axle that both pedals go round, in the measures of Bones: 4 to the right of the
        // middle and 68 above the ground. The pedals, the rods that hold them and the way the
        // knees swing all start from this point, while the bike itself is placed by its own
        // numbers further down. Moving only one of the two would therefore part the cranks from
        // the bike.
        var crank = new Vector2(4, 68);
        // A point on a circle of radius 27 round the axle; round and share are parts of a whole
        // turn and simply add up. At round 0 the near pedal is at (31, 68) and at .25 at (4, 95).
        // At .5 it is at (-23, 68) and at .75 at (4, 41). As y grows upwards and the figure looks
        // to the left, the foot goes over the top, forward and down, which drives the bike ahead.
        // Counting round backwards would make it pedal in reverse.
        Vector2 Pedal(float share) => crank + 27 * new Vector2(MathF.Cos((round + share) * MathF.Tau), MathF.Sin((round + share) * MathF.Tau));
        // The pedal is where the rods need it, but a limb moves along with the figure's At, so At
        // is taken off the foot to keep it on the pedal. With At (26, 96) and the pedal at (31,
        // 68), the foot is at (19, 0). The knee is given in the figure's own measures and needs no
        // such step: it goes round (-62, 74) in a circle .7 as large, here to (-43.1, 74). The
        // moment must have its final At before this is called; changing it afterwards would lift
        // the feet off the pedals.
        Limb Leg(Vector2 pedal) => new((pedal - crank) * .7f + new Vector2(-62, 74), pedal + new Vector2(14, 28) - moment.At);
        // Two rods for each side: the crank from the axle to the pedal, and the pedal itself, 32
        // long. Both ends of the pedal have the same y, so it stays level however far the crank
        // has turned, as it does under a real foot. For the pedal at (31, 68) it reaches from 15
        // to 47 at the height of 68.
        Prop[] Turned(Vector2 pedal) => [Rod(crank.X, crank.Y, pedal.X, pedal.Y, 10, steel), Rod(pedal.X - 16, pedal.Y, pedal.X + 16, pedal.Y, 13, "#4A4766")];
        // Half a turn lies between the two feet, so one is at the front when the other is at the
        // back, and one on top when the other is below. Both the legs and the rods are made from
        // these same two points, which keeps each foot with its own crank.
        var (near, far) = (Pedal(0), Pedal(.5f));
        // The far crank goes into Behind and the near one into Seat, after the bike, so that the
        // bike stands between them. Both lists are replaced as a whole: anything a moment had in
        // Behind or Seat before is gone, while arms, face, At and the wind in InFront stay.
        // Nothing adds up from call to call, for the legs and rods follow from round alone. That
        // is why the chain in the table names 0, .25, .5 and .75 instead of a quarter each time,
        // and why a moment that has pedalled once can be turned again.
        return moment with { NearLeg = Leg(near), FarLeg = Leg(far), Behind = Turned(far), Seat = [Made("bike", 0, 133), .. Turned(near)] };
    }

    /// <summary>Who sits or lies with something in the hands has it before them.</summary>
    public static Moment Of(Pose pose, bool holds = false)
    {
        // A pose without an entry, such as Stand or Hold, is left to Gestures.Plain, and holds has
        // no say in it. Whoever takes a pose out of the table sends it down this way, and IsBusy
        // changes its answer at the same moment. What comes back for a pose with an entry is the
        // table's own Moment, not a copy, so it must be treated as shared by everybody who does
        // the same deed.
        if (!deeds.TryGetValue(pose, out var deed)) return Gestures.Plain(pose);
        // Only sitting and sleeping leave the hands free for a thing. The other deeds need their
        // arms or bring their own things, so Of(Pose.Run, true) gives just what Of(Pose.Run) does.
        // A new deed in which something may be held has to be named here as well, or its holds is
        // passed over in silence.
        if (!holds || pose is not (Pose.Sit or Pose.Sleep)) return deed;
        // The arms are borrowed from plain holding instead of being written down again for each
        // pose, so a change to how a thing is held reaches those who sit and sleep too. Gestures
        // is asked directly here; going through Of would end in the same place, as Hold has no
        // entry in the table.
        var hold = Gestures.Plain(Pose.Hold);
        // Arms, their layers and Chest come from holding; legs, Lift, Turn, Face and the rest
        // remain those of the deed. For Sleep this also replaces Far = Front by Around, as the far
        // arm no longer lies before the body but goes about the thing. `with` makes a copy, so the
        // entry in the table stays empty-handed for the next one who asks. Sit and Sleep are
        // single moments without a Then, so changing this one moment changes the whole deed.
        return deed with { NearArm = hold.NearArm, FarArm = hold.FarArm, Near = Around, Far = Around, Chest = hold.Chest };
    }

    /// <summary>
    /// With looks a thing up here by the exact name of its sprite, and only when the pose is Stand
    /// or Hold. "🎸" becomes PlayTheGuitar, "🍎" isn't found and becomes Hold, and with Sit the pose
    /// stays Sit whatever the thing is. Without a thing the pose comes back unchanged. Each pose
    /// named here has an entry in deeds that brings the instrument along among its own props. A new
    /// instrument therefore needs both: with an entry here alone, Of would look for its pose among
    /// the plain gestures.
    /// </summary>
    static readonly Dictionary<string, Pose> music = new() { ["🎸"] = Pose.PlayTheGuitar, ["🎻"] = Pose.PlayTheViolin, ["🎺"] = Pose.PlayTheTrumpet, ["🪈"] = Pose.PlayTheFlute };

    /// <summary>What somebody does with a thing that is in the hands, unless it is busy otherwise: whoever has a trumpet plays it.</summary>
    public static Pose With(Sprite? thing, Pose pose = Pose.Stand) =>
        thing is null || pose is not (Pose.Stand or Pose.Hold) ? pose : music.TryGetValue(thing.Name, out var plays) ? plays : Pose.Hold;

    /// <summary>
    /// Asks the same table as Of does, so it is true exactly for the poses that Of doesn't leave to
    /// Gestures. That takes in quiet ones such as Sit, Sleep and Listen, and also Walk, not just
    /// those with much movement. Stand and Hold are not in the table, so merely having something in
    /// the hands doesn't count as busy.
    /// </summary>
    public static bool IsBusy(Pose pose) => deeds.ContainsKey(pose);

    /// <summary>Who does what in a hug, a handshake or a whisper, and where, as it is painted: the first one stands behind.</summary>
    public static (string Who, Pose Pose, float X)[] Together(string who, Pose pose, string with)
    {
        // Gives the pose with which the other one answers, and how far apart two figures of size 1
        // stand. A handshake is answered by itself; a hug and a whisper have poses of their own
        // for the one who is hugged or listens. Those two, HugBack and HearASecret, are only
        // answers: asking for them here throws, as any other pose does, and before either role is
        // looked up. Callers can ask TakesTwo first.
        var (answer, apart) = pose switch
        {
            Pose.Hug => (Pose.HugBack, 200),
            Pose.ShakeHands => (Pose.ShakeHands, 320),
            Pose.Whisper => (Pose.HearASecret, 280),
            _ => throw new ArgumentException($"nobody else is needed to {pose}"),
        };
        // Both names go through Role.Of, so friends and emoji may be mixed: "bear" is 1.1, "mouse"
        // .66, and somebody without a face .8. The sizes are used twice below, for the distance
        // and for the question of who stands behind.
        var (one, other) = (Role.Of(who).Size, Role.Of(with).Size);
        // The distance grows with the mean size of the two, and each stands half of it from the
        // middle: dividing by 2 for the mean and by 2 for the half makes 4. Bear and mouse hug at
        // 200 * 1.76 / 4 = 88 to either side. The one named by who is on the right in both orders
        // below. If the bear hugs the mouse, the bear comes first, with HugBack at 88, and the
        // mouse last, with Hug at -88. At equal sizes who stays in front, because only a larger
        // one changes places.
        var half = apart * (one + other) / 4;
        // A small friend vanishes behind a big one's back.
        return pose == Pose.Hug && one > other ? [(who, answer, half), (with, pose, -half)] : [(with, answer, -half), (who, pose, half)];
    }

    /// <summary>
    /// Names the same three poses as the switch in Together, and the two must be changed as one: a
    /// pose added only here would make Together throw, and one added only there would never be
    /// announced as needing a partner. HugBack and HearASecret give false although they have deeds,
    /// since they are what the second one does and can't begin a scene. Of also gives the moments
    /// of Hug, ShakeHands or Whisper for a figure alone; it doesn't ask whether there is a partner.
    /// </summary>
    public static bool TakesTwo(Pose pose) => pose is Pose.Hug or Pose.ShakeHands or Pose.Whisper;
}
