namespace Brakkel.Core;

enum CallSiteKind { Transient, Scope, Singleton, Activator, Constructor, Constant, Factory }
